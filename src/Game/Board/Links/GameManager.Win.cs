using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    /// <summary>
    /// All that the win popup is going to hand out: the award, the streak's reward and the events' share. The last two may fail without
    /// harm to the win.
    /// </summary>
    static void JournalAward(Result result)
    {
        UserAssistant.AddPenddingReward(WinPopup.WinLevelKey, new(PrizeID.Coin, result.coin));
        SafeInvokeUtil.SafeInvoke(WinStreakPopup.JournalReward);
        SafeInvokeUtil.SafeInvoke(() => UserAssistant.StoreUnreportedWin(result, ScrewGameManager.Instance!.initialScrewCnt));
    }

    /// <summary>The new level may allow ads that the old one didn't.</summary>
    static void Celebrate(Result result, int level)
    {
        AdsDataManager.Instance.UpdateStates();
        PopupManager.CreateNewInstance<WinPopup>(PopupID.WinPopup)?.Show(result, level);
    }
}
