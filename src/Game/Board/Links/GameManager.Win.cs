using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    /// <summary>
    /// Adds everything that the win popup is going to hand out to the pending rewards: the coins, the reward of the win streak and the
    /// events' share. If one of the last two fails, the win still counts.
    /// </summary>
    static void JournalAward(Result result)
    {
        UserAssistant.AddPenddingReward(WinPopup.WinLevelKey, new(PrizeID.Coin, result.coin));
        SafeInvokeUtil.SafeInvoke(WinStreakPopup.JournalReward);
        SafeInvokeUtil.SafeInvoke(() => UserAssistant.StoreUnreportedWin(result, ScrewGameManager.Instance!.initialScrewCnt));
    }

    /// <summary>Shows the win popup. The ads are updated first, because the new level may allow some that the old one didn't.</summary>
    static void Celebrate(Result result, int level)
    {
        AdsDataManager.Instance.UpdateStates();
        PopupManager.CreateNewInstance<WinPopup>(PopupID.WinPopup)?.Show(result, level);
    }
}
