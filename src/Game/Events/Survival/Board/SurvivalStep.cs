using static Velkora.Game.Events.SurvivalBattlePopup;

namespace Velkora.Game.Events;

/// <summary>What the board shows of a stage: where the field stands before it, and how many figures do what.</summary>
/// <param name="Players">Those who were left before it, with or without a figure.</param>
/// <param name="Figures">Of opponents. The first of them jump on, and those after them fall.</param>
public readonly record struct SurvivalStep(int Column, int Players, int Figures, int Jumpers = 0, int Fallers = 0)
{
    const int MaxFallers = 3;

    /// <param name="level">As the status has it once the stage is booked, like the two counts.</param>
    public static SurvivalStep Of(State state, int level, int playersBefore, int players)
    {
        if (state == State.None) return new(level, players, FiguresFor(players));
        int figures = FiguresFor(playersBefore), fallers = Math.Clamp(playersBefore - players, 0, MaxFallers);
        int jumpers = Math.Max(0, Math.Min(figures - fallers, players - 1));
        return new(state == State.Win ? level - 1 : level, playersBefore, figures, jumpers, Math.Min(fallers, figures - jumpers));
    }

    static int FiguresFor(int players) => Math.Clamp(players - 1, 0, MAX_SHOWPLAYER);
}
