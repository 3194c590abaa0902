using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    /// <summary>All that the win popup is going to hand out: the award, the streak's reward and the events' share.</summary>
    static void JournalAward(Result result)
    {
        UserAssistant.AddPenddingReward(WinPopup.WinLevelKey, new(PrizeID.Coin, result.coin));
        WinStreakPopup.JournalReward();
        UserAssistant.NoteWin(result, ScrewGameManager.Instance!.initialScrewCnt);
    }

    /// <summary>The new level may allow ads that the old one didn't.</summary>
    static void Celebrate(Result result, int level)
    {
        AdsDataManager.Instance.UpdateStates();
        PopupManager.CreateNewInstance<WinPopup>(PopupID.WinPopup)?.Show(result, level);
    }
}
