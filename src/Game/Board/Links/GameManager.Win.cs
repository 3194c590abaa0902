using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class GameManager
{
    static void JournalAward(Result result) => UserAssistant.AddPenddingReward(WinPopup.WinLevelKey, new(PrizeID.Coin, result.coin));

    /// <summary>The new level may allow ads that the old one didn't.</summary>
    static void Celebrate(Result result, int level)
    {
        AdsDataManager.Instance.UpdateStates();
        PopupManager.CreateNewInstance<WinPopup>(PopupID.WinPopup)?.Show(result, level);
    }
}
