using Velkora.Game.Board;
using Velkora.Game.LevelFlow;

namespace Velkora.Harness;

/// <summary>What a player does to lose a level.</summary>
public static class Losing
{
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    /// <summary>Takes out one screw, if possible one that fits no box.</summary>
    public static void Blunder(this RunningGame game)
    {
        game.Until(() => !Board.IsBoxRecycling);
        if (Board.IsGameEnd) return;
        var free = Board.activeScrews.Where(screw => screw.IsAlive && screw.CanRemove());
        free.MinBy(screw => Board.GetMatchingColorBox(screw.ScrewColor) != null)?.RemoveScrew();
        game.Run(0.1f);
    }

    /// <summary>Fills the free spots, and waits for the offer to play on.</summary>
    public static void Lose(this RunningGame game)
    {
        while (!Board.IsGameEnd) game.Blunder();
        game.Await<ContinuePopup>();
    }

    /// <summary>Turns down the offer to play on, past all warnings.</summary>
    public static void GiveUp(this RunningGame game)
    {
        game.Await<ContinuePopup>();
        while (game.Shows<ContinuePopup>()) game.Press(Key.Escape);
        game.Await<LevelFailedPopup>();
    }

    /// <summary>Goes home from a running level, whatever that costs.</summary>
    public static void Leave(this RunningGame game)
    {
        game.Press(Key.Escape);
        game.Tap("pause_popup_button_leave");
        game.Run(0.5f);
        while (game.Shows<WarningQuitPopup>() || game.Shows<QuitPopup>())
        {
            game.Tap("pause_popup_button_leave");
            game.Run(0.5f);
        }
        game.Until(() => SceneLoader.Instance!.IsMenuScene);
    }
}
