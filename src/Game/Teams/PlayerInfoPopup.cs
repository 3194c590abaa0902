using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>Shows another player's profile, as currently known to the backend.</summary>
public sealed class PlayerInfoPopup : InstantiateSingletonPopup<PlayerInfoPopup>
{
    const string NoConnection = "text_popup_text_problemwithinternet";

    int openings;

    public required ProfileCard card;
    public required SceneObject objLoading;

    /// <summary>The profile that was read last.</summary>
    public ReadProfileResData? PlayerData { get; private set; }

    public static PlayerInfoPopup Build()
    {
        var frame = new Dialog("player_popup_text_title");
        var card = new ProfileCard(frame.Body);
        return frame.Finish(new PlayerInfoPopup
        {
            card = card,
            objLoading = card.AvatarBackground.AddTurningScrews(96, Place.Fill()).Object,
        });
    }

    public static PlayerInfoPopup Create() => PopupManager.CreateNewInstance<PlayerInfoPopup>(PopupID.PlayerInfoPopup)!;

    /// <param name="onLoadDone">Called after any reply, even an error, unless the popup has closed or shows somebody else by then.</param>
    public void Show(string playerId, Action? onLoadDone = null)
    {
        card.ShowPlayer("........", 0);
        card.Level.Text = card.FirstTryWins.Text = card.PlayDate.Text = "...";
        ShowLoadingAvatar(true);
        Show(overlay: true);
        int opening = ++openings;
        RequestGate.Send(this, new ReadProfileReq(playerId), reply =>
        {
            if (opening == openings && IsOn) ErrorReporting.Guard(() => OnReply(reply, onLoadDone), "PlayerInfoPopup Show");
        });
    }

    /// <summary>Shows the profile that a leaderboard's bot was made from, but with the bot's own name, avatar and level.</summary>
    /// <param name="addLevel">The number of levels that the bot has completed beyond that profile's.</param>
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

    void OnReply(ResponseBase reply, Action? onLoadDone)
    {
        ShowLoadingAvatar(false);
        if (reply.State != ResponeState.SUCCESS) TextPopup.Show(NoConnection, Transform);
        else ErrorReporting.Guard(() => OnReadProfileCallback(reply as ReadProfileRes), "PlayerInfoPopup OnReadProfileCallback");
        onLoadDone.SafeInvoke();
    }
}
