using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>Another player's profile, as the backend has it now.</summary>
public sealed class PlayerInfoPopup : InstantiateSingletonPopup<PlayerInfoPopup>
{
    const string NoConnection = "text_popup_text_problemwithinternet";
    const int MostAttempts = 3;

    Routine? reading;

    public required ProfileCard card;
    public required SceneObject objLoading;

    /// <summary>The profile that was read last.</summary>
    public ReadProfileResData? PlayerData { get; private set; }

    public static PlayerInfoPopup Build()
    {
        var frame = new Dialog("player_popup_text_title");
        var card = new ProfileCard(frame.Body);
        return frame.Finish(new PlayerInfoPopup { card = card, objLoading = card.Ground.AddTurningScrews(96, Place.Fill()).Object });
    }

    public static PlayerInfoPopup Create() => PopupManager.CreateNewInstance<PlayerInfoPopup>(PopupID.PlayerInfoPopup)!;

    /// <param name="onLoadDone">Is called after the reply, whatever that says.</param>
    public void Show(string playerId, Action? onLoadDone = null)
    {
        card.ShowPlayer("........", 0);
        card.Level.Text = card.FirstTryWins.Text = card.PlayDate.Text = "...";
        ShowLoadingAvatar(true);
        Show(overlay: true);
        reading?.Stop();
        reading = StartRoutine(Read(playerId, onLoadDone), failed: () => WQAnalytic.Error("PlayerInfoPopup Show"));
    }

    /// <summary>A bot of a board wears its own name and picture over the profile that it was made from.</summary>
    /// <param name="addLevel">The levels that it has played beyond that profile's.</param>
    public void ShowFakeProfile(string playerId, string? name, int avatarId, int addLevel) => Show(playerId, () =>
    {
        card.ShowPlayer(name, avatarId);
        if (PlayerData?.id == playerId) card.Level.Text = $"{Math.Clamp(PlayerData.lv + addLevel, 0, PlayerStatus.HighestLevel - 1)}";
    });

    public void ShowLoadingAvatar(bool on) => (objLoading.Active, card.Avatar.Object.Active) = (on, !on);

    public void OnReadProfileCallback(ReadProfileRes? reply)
    {
        PlayerData = reply?.d is { id.Length: > 0 } read ? read : null;
        if (PlayerData is { } profile)
        {
            card.ShowPlayer(profile.n, profile.a);
            card.ShowFacts(profile.lv, profile.ftw, profile.pS);
            return;
        }
        Hide();
        TextPopup.Show(NoConnection);
    }

    IEnumerator Read(string playerId, Action? onLoadDone)
    {
        // One reply answers all who wait for a profile, so the first may be that of an earlier question.
        ResponseBase? reply = null;
        for (int attempt = 0; attempt < MostAttempts && reply == null; attempt++)
        {
            var asked = new AwaitedReply(new ReadProfileReq(playerId), Connection.MaxRequestTime);
            yield return asked;
            if (asked.Reply is not ReadProfileRes { d.id: { Length: > 0 } answered } || answered == playerId) reply = asked.Reply;
        }
        ShowLoadingAvatar(false);
        if (reply?.State != ResponeState.SUCCESS) TextPopup.Show(NoConnection, Transform);
        else Reported.Try(() => OnReadProfileCallback(reply as ReadProfileRes), "PlayerInfoPopup OnReadProfileCallback");
        onLoadDone.SafeInvoke();
    }
}
