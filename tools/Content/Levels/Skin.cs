using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>How a face is covered with plates. Rows and columns are those of the outermost shell.</summary>
public sealed record Skin(int Rows, int Columns, params Tint[] Tints)
{
    /// <summary>The number of layers of plates. The level's plan decides it, so toys leave it alone.</summary>
    public int Shells { get; init; } = 1;

    /// <summary>The tints that show below the outermost plates: one for each shell, from the outside in.</summary>
    public Tint[]? Inside { get; init; }

    /// <summary>Whether there is one tint for each column instead of each row, with seams that run through all rows.</summary>
    public bool IsPillared { get; init; }

    /// <summary>Whether one plate covers the whole flat face. Rows and columns then apply to the shell below it.</summary>
    public bool HasLid { get; init; }

    /// <summary>The relative heights of the rows, from the foot up. A face needs a row of its own.</summary>
    public float[]? Heights { get; init; }

    /// <summary>Returns where a row begins, from 0 to 1.</summary>
    public float StartOf(int row) => Heights == null ? (float)row / Rows : Heights.Take(row).Sum() / Heights.Sum();

    public Tint TintOf(int shell, int row, int column)
    {
        int depth = Shells - 1 - shell;
        if (depth > 0 && Inside != null) return Inside[(depth - 1) % Inside.Length];
        return Tints[(IsPillared ? column : row) % Tints.Length];
    }
}
