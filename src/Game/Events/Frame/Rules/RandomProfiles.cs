using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>Fetches random players from the backend, to be an event's opponents.</summary>
static class RandomProfiles
{
    /// <summary>How long to wait for an answer, in seconds. Every request gets one sooner, unless its reply can't be read.</summary>
    const float TimeoutSeconds = 6;

    /// <param name="answer">Always called, exactly once. Gets null if the reply makes no sense.</param>
    /// <param name="ifRefused">What <paramref name="answer"/> gets if the backend refuses or can't be reached.</param>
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

    /// <summary>Returns the avatar in a profile, or a random one if its player has never chosen any.</summary>
    public static int AvatarOf(EventResItemData profile) => profile.a != 0 ? profile.a : MenuSpriteManager.Instance!.GetRandomFrameAvatar();
}
