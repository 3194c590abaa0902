using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>How a face is covered with plates.</summary>
/// <param name="Rows">The rows of plates in the outermost shell, as <paramref name="Columns"/> are its columns.</param>
public sealed record Skin(int Rows, int Columns, params Tint[] Tints)
{
    /// <summary>Grows with the plan; a thing leaves it alone.</summary>
    public int Shells { get; init; } = 1;

    /// <summary>What shows when the outermost plates are gone: a tint for each shell, inwards.</summary>
    public Tint[]? Inside { get; init; }

    /// <summary>True for one tint a column instead of one a row, with seams that run on.</summary>
    public bool IsPillared { get; init; }

    /// <summary>True when one plate lies over a whole flat face. Rows and columns are then those of the shell below it.</summary>
    public bool HasLid { get; init; }

    /// <summary>How high its rows are against each other, from the foot up: a face needs a row of its own.</summary>
    public float[]? Heights { get; init; }

    /// <summary>Where a row begins, from 0 to 1.</summary>
    public float StartOf(int row) => Heights == null ? (float)row / Rows : Heights.Take(row).Sum() / Heights.Sum();

    public Tint TintOf(int shell, int row, int column)
    {
        int depth = Shells - 1 - shell;
        if (depth > 0 && Inside != null) return Inside[(depth - 1) % Inside.Length];
        return Tints[(IsPillared ? column : row) % Tints.Length];
    }
}
