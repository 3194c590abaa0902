namespace Velkora.Game.Events;

/// <summary>Celebrates a survived battle with the players who share the prize. The player's share is paid when the popup opens.</summary>
public sealed class SurvivalBattleClaimPopup : InstantiateSingletonPopup<SurvivalBattleClaimPopup>
{
    public const int MaxShowOtherNumber = 6;

    const float PopTime = 0.2f;

    public required Label txtCoinNum, txtDescription;
    public required AvatarIcon playerIcon;

    /// <summary>The row with the other winners, which is only as long as it needs to be.</summary>
    public required RectTransform transOtherPlayer;
    public required List<AvatarIcon> otherPlayerIcons;

    public required Button btnClaim;

    public LocalizedText txtDescriptChangeL => txtDescription.Get<LocalizedText>()!;

    public static SurvivalBattleClaimPopup Build()
    {
        var frame = new Celebration(SurvivalBattlePopup.Title, "survival_claimpopup_text_title");
        var top = (RectTransform)frame.Body.Add(new Sizing { Height = 380 }).Transform;
        var own = top.AddAvatar(380);
        top.Add(Place.Middle(760, 420)).AddSparkles();
        var prize = frame.Body.AddRow(24);
        prize.AddPicture("coin", 176);
        var others = frame.Body.AddShape(LavaParts.Glass).Rect;
        others.Object.Add(new Sizing { Height = 370 });
        var row = others.AddRow(16, place: Place.Bottom(136, bottom: 44));
        frame.Body.AddSpacer();
        var foot = (RectTransform)frame.Body.Add(new Sizing { Height = 220 }).Transform;
        var popup = new SurvivalBattleClaimPopup
        {
            playerIcon = own,
            txtCoinNum = prize.AddWord("", Lettering.Golden with { Size = 168 }),
            txtDescription = others.AddText("", Lettering.Label with { Size = 44 }, Place.Top(130, 60, 34, 60)),
            transOtherPlayer = row,
            otherPlayerIcons = [.. Enumerable.Range(0, MaxShowOtherNumber).Select(_ => row.AddAvatar(136))],
            btnClaim = foot.AddButton(ButtonLook.Green, EventCountdown.Claim, size: ButtonSize.Large, place: Place.Top(184, 140, 0, 140)),
        };
        popup.btnClaim.Clicked.Add(popup.OnContinueClick);
        return frame.Finish(popup);
    }

    public void Show()
    {
        var battle = SurvivalBattleStatus.Instance;
        var others = battle.FakePlayerList;
        AudioAssistant.PlaySound("RewardClaim");
        btnClaim.Object.Active = false;
        playerIcon.SetAvatar(PlayerStatus.Instance.FrameAvatar);
        txtCoinNum.Text = $"+{battle.MyReward():N0}";
        txtDescriptChangeL.Show("survival_claimpopup_text_descript", $"{others.Count}");
        foreach (var (i, icon) in otherPlayerIcons.Index())
        {
            (icon.Object.Active, icon.Transform.LocalScale) = (i < others.Count, Vector3.Zero);
            if (i < others.Count) icon.SetAvatar(others[i].avatarId);
        }
        battle.OnClaim();
        Show(overlay: true, showCompletedCallback: () => StartRoutine(ShowWinners()));
    }

    public void OnContinueClick() => Hide();

    IEnumerator ShowWinners()
    {
        foreach (var icon in otherPlayerIcons.Where(icon => icon.Object.Active))
        {
            icon.Object.PopIn(PopTime);
            yield return Wait.Seconds(0.1f);
        }
        btnClaim.Object.PopIn(PopTime);
    }
}
