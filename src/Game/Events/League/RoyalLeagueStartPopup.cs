namespace Velkora.Game.Events;

/// <summary>Invites the player to the league. When opened from the leaderboard, it only explains the league.</summary>
public sealed class RoyalLeagueStartPopup : EventPopup<RoyalLeagueStartPopup>
{
    const string Join = "league_popup_button_join";

    bool isJoining;

    public Event OnJoin { get; } = new();

    static bool IsAboveLeaderboard => PopupManager.Instance!.IsPopupShowed(PopupID.RoyalLeagueLeaderboardPopup);

    public static RoyalLeagueStartPopup Build()
    {
        var frame = new Dialog(LeaguePopups.Title);
        var time = frame.Body.AddLeagueShowcase().AddTimeBelow();
        frame.Body.AddSpacer();
        frame.AddText("league_popup_text_descript");
        LeagueMultiplier.Build(frame.Body);
        var join = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large);
        var popup = new RoyalLeagueStartPopup { txtPlayButtonChangeL = join.AddText(Join).Get<LocalizedText>() };
        join.Clicked.Add(popup.OnJoinClick);
        return frame.Finish(popup.WithTimeLabel(time));
    }

    public void ShowPopup() => ShowPopup(RoyalLeagueStatus.Instance, null, null);

    public override void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete)
    {
        base.ShowPopup(status, onShowComplete, onHideComplete);
        txtPlayButtonChangeL?.Show(IsAboveLeaderboard ? "start_popup_button_continue" : Join);
        status.UnlockShowed = true;
    }

    public void OnJoinClick()
    {
        if (IsAboveLeaderboard) Hide();
        else if (!isJoining)
        {
            isJoining = true;
            RoyalLeagueStatus.Instance.JoinEvent(OnJoinAnswered);
        }
    }

    public void HidePopup()
    {
        Hide();
        SlideHomeInIfLast();
    }

    public override void OnCloseClick() => HidePopup();

    /// <summary>
    /// When opened from the leaderboard, closing this doesn't finish the league, because the leaderboard and its prize are still
    /// open behind it.
    /// </summary>
    protected override void OnEventFinishedClose()
    {
        if (!IsAboveLeaderboard) base.OnEventFinishedClose();
    }

    void OnJoinAnswered(bool hasJoined)
    {
        isJoining = false;
        TextPopup.Show(hasJoined ? "text_popup_text_joinsuccess" : LeaguePopups.OfflineMessage);
        if (!hasJoined) return;
        if (isShowed)
        {
            Hide();
            RoyalLeagueLeaderboardPopup.Instance!.ShowPopup();
        }
        OnJoin.SafeInvoke();
    }
}
