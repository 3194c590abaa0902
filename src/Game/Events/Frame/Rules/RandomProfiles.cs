using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>The players whom the backend draws as an event's opponents.</summary>
static class RandomProfiles
{
    /// <summary>The seconds after which a request has surely been answered, unless its answer couldn't be read.</summary>
    const float TimeoutSeconds = 6;

    /// <param name="answer">Is always called, once: with null when what came makes no sense.</param>
    /// <param name="ifRefused">What it hears when the backend says no, or isn't there.</param>
    public static void Fetch(ClientEventType eventType, int count, Action<EventResData?> answer, EventResData? ifRefused = null)
    {
        var timeout = Runtime.Current.Tweens.After(TimeoutSeconds, () => answer(null)).InRealTime();
        var request = new ReadRandomProfileRequest(eventType, PlayerStatus.Instance.Id, count, AsynDateTime.GoogleNow);
        Connection.Instance!.SendHttpRequest(null, request, reply =>
        {
            if (timeout.IsDone) return;
            timeout.Kill();
            answer(reply is EventResponse { Status: HttpResStatus.SUCCESS } response ? response.data : ifRefused);
        });
    }

    /// <summary>Who has never chosen a look is lent one.</summary>
    public static int AvatarOf(EventResItemData profile) => profile.a != 0 ? profile.a : MenuSpriteManager.Instance!.GetRandomFrameAvatar();
}
