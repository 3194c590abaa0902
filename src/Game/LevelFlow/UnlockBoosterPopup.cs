using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Announces a new booster before its lesson. There is nothing to see of it yet, so it has closed at once.</summary>
public static class UnlockBoosterPopup
{
    public static void Show(ItemID boosterID) => TutorialManager.Instance!.showingUnlock = false;
}
