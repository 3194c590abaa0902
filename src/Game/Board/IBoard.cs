using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>
/// All that decides how a level goes on. Whoever plays, chooses colours or judges a board looks at it through this, be it
/// the one on the screen or one that is only thought up.
/// </summary>
public interface IBoard
{
    /// <summary>The box row, from the left.</summary>
    IReadOnlyList<IBoardBox> Boxes { get; }

    /// <summary>The free spots that are open, from the left.</summary>
    IReadOnlyList<IBoardSpot> Spots { get; }

    /// <summary>The screws in the tray, in the order in which they came.</summary>
    IReadOnlyList<IBoardScrew> Tray { get; }

    /// <summary>The screws that are still on the model.</summary>
    IReadOnlyList<IBoardScrew> Screws { get; }

    /// <summary>The pieces that are still on the model.</summary>
    IReadOnlyList<IBoardPiece> Pieces { get; }
}

/// <summary>A place in the box row.</summary>
public interface IBoxPlace
{
    BoxState State { get; }

    /// <summary>Means something while the box is ACTIVE.</summary>
    MyColor Color { get; }

    /// <summary>How many screws it still takes.</summary>
    int Room { get; }
}

public interface IBoardBox : IBoxPlace
{
    /// <summary>The screws in it and those on their way, up to <see cref="Box.Capacity"/>.</summary>
    IReadOnlyList<IBoardScrew> Screws { get; }

    int IBoxPlace.Room => State == BoxState.ACTIVE ? Box.Capacity - Screws.Count : 0;
}

public interface IBoardSpot
{
    IBoardScrew? Screw { get; }
}

public interface IBoardScrew
{
    /// <summary>Its number within the level.</summary>
    int Index { get; }

    MyColor Color { get; }

    /// <summary>The pieces in its way out, some perhaps more than once. With none it can come out.</summary>
    IReadOnlyList<IBoardPiece> Blockers { get; }

    /// <summary>What the director knows of it.</summary>
    SScrew Node { get; }
}

public interface IBoardPiece
{
    /// <summary>The screws that still hold it.</summary>
    IReadOnlyCollection<IBoardScrew> Screws { get; }
}
