using static Velkora.Game.Events.SurvivalBattlePopup;

namespace Velkora.Game.Events;

/// <summary>What the board shows of a stage: where the players stand before it, and what the figures do.</summary>
/// <param name="Players">The number of players left before the stage, whether they have a figure or not.</param>
/// <param name="Figures">
/// The number of opponents with a figure. The first <paramref name="Jumpers"/> of them jump on, and the next ones fall.
/// </param>
public readonly record struct SurvivalStep(int Column, int Players, int Figures, int Jumpers = 0, int Fallers = 0)
{
    const int MaxFallers = 3;

    /// <param name="level">The number of stages survived, including this one if it was won.</param>
    public static SurvivalStep Of(State state, int level, int playersBefore, int players)
    {
        if (state == State.None) return new(level, players, FiguresFor(players));
        int figures = FiguresFor(playersBefore), fallers = Math.Clamp(playersBefore - players, 0, MaxFallers);
        int jumpers = Math.Max(0, Math.Min(figures - fallers, players - 1));
        return new(state == State.Win ? level - 1 : level, playersBefore, figures, jumpers, Math.Min(fallers, figures - jumpers));
    }

    static int FiguresFor(int players) => Math.Clamp(players - 1, 0, MAX_SHOWPLAYER);
}
