namespace Velkora.Game.LevelFlow;

/// <summary>
/// A simpler offer to continue, with a single step that shows the win streak at stake. Events aren't told about the loss. The game opens
/// <see cref="ContinuePopup"/> instead.
/// </summary>
public sealed class LostStreakPopup : ContinueOffer<LostStreakPopup>
{
    public required WinStreakPopup winStreakPopup;

    public static LostStreakPopup Build()
    {
        var frame = new PriceDialog("loststreak_popup_text_title");
        var streak = WinStreakPopup.Build(frame.Body, isLoss: true);
        frame.AddText("warning_popup_text_streak");
        return frame.Finish(new LostStreakPopup { winStreakPopup = streak, price = AddPrice(frame) });
    }

    public void Show(ContinueOnConfigItem config)
    {
        Show(overlay: true);
        winStreakPopup.ShowStreakWithLose();
        Offer(config);
    }

    public override void Hide()
    {
        if (isShowed) Hide(GiveUp);
    }

    static void GiveUp()
    {
        var lost = LostStreak.AtStake;
        LostLevel.RecordLoss(GameResult.Lose);
        LevelFailedPopup.Open(showOnLose: true, lost);
    }
}
