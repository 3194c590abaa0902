using Velkora.Game.Director;

namespace Velkora.Game.Board;

// Hints for any level in which the player gets stuck: first how to see through pieces, and later that a booster would help.
public sealed partial class TutorialManager
{
    const string transparentText = "Touch and hold any piece to see through it and spot the screws";
    const string keyLv1Text_4 = "tut_gamescene_gamelogic_004";

    const float holdTillComplete = 0.5f;

    /// <summary>Whether the player is stuck: no screw that can be removed fits a box, and no new box is on its way.</summary>
    bool IsStuck => !IsBusy && !Board.IsGameEnd && !Board.IsBoxRecycling && !ScrewSmartBoxGenerator.Instance!.HasOuterScrewInBox();

    IEnumerator TeachSeeingThrough()
    {
        var player = PlayerStatus.Instance;
        yield return WaitForInterface();
        while (!player.ShowedTutTransparent)
        {
            while (!IsStuck || UIManager.IsWarning(CurrentMessageKey)) yield return WaitForSecondsCache.Get(1);
            if (CurrentMessageKey != keyLv1Text_4) HideTut();
            ShowTutText(transparentText, keyLv1Text_4, showHigh: true);
            while (CurrentMessageKey == keyLv1Text_4 && Interactions.hoveringLevelObject == null && !Board.IsGameEnd) yield return null;
            if (Board.IsGameEnd) HideTut(keyLv1Text_4);
            float holding = 0;
            for (; holding <= holdTillComplete && Interactions.hoveringLevelObject != null; holding += Runtime.Clock.Delta)
                yield return null;
            if (holding > holdTillComplete) player.ShowedTutTransparent = true;
            yield return null;
        }
        yield return Wait.Seconds(5);
        HideTut(keyLv1Text_4);
    }

    /// <summary>Points out the drill and the broom, three times in a player's life, once at least one of them is unlocked.</summary>
    IEnumerator HintAtBoosters()
    {
        var player = PlayerStatus.Instance;
        yield return WaitForInterface();
        BoosterButton[] helpers = [Hud.ButtonOf(ItemID.DrillBooster), Hud.ButtonOf(ItemID.BroomBooster)];
        while (!player.ShowedTutBooster && Array.Exists(helpers, button => button.IsUnlock))
        {
            while (Board.freeSpotLeft > 1 || !IsStuck || CurrentMessageKey != null) yield return WaitForSecondsCache.Get(1);
            foreach (var button in helpers) button.HighLight();
            waitClickBooster = false;
            double end = Runtime.Clock.Time + 5;
            while (!waitClickBooster && Runtime.Clock.Time < end) yield return null;
            foreach (var button in helpers) button.UnHighLight();
            player.BoosterShowed++;
            yield return Wait.Seconds(10);
        }
    }
}
