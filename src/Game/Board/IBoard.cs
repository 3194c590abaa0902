using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>
/// The state of a board, as far as it matters for the rules. Bots, the director and everything else that evaluates a board use
/// this interface, so they can work with the board on screen or with a simulated one.
/// </summary>
public interface IBoard
{
    /// <summary>The boxes, from left to right.</summary>
    IReadOnlyList<IBoardBox> Boxes { get; }

    /// <summary>The open free spots, from left to right.</summary>
    IReadOnlyList<IBoardSpot> Spots { get; }

    /// <summary>The screws in the tray, in order of arrival.</summary>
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

    /// <summary>The colour of the box. Meaningful only while the box is ACTIVE.</summary>
    MyColor Color { get; }

    /// <summary>The number of screws that still fit in the box.</summary>
    int Room { get; }
}

public interface IBoardBox : IBoxPlace
{
    /// <summary>The screws in the box and those on their way to it, at most <see cref="Box.Capacity"/> in total.</summary>
    IReadOnlyList<IBoardScrew> Screws { get; }

    int IBoxPlace.Room => State == BoxState.ACTIVE ? Box.Capacity - Screws.Count : 0;
}

public interface IBoardSpot
{
    IBoardScrew? Screw { get; }
}

public interface IBoardScrew
{
    /// <summary>The index of the screw within the level.</summary>
    int Index { get; }

    MyColor Color { get; }

    /// <summary>The pieces that block this screw. It can be removed once the list is empty. May contain duplicates.</summary>
    IReadOnlyList<IBoardPiece> Blockers { get; }

    /// <summary>What the director knows about this screw.</summary>
    SScrew Node { get; }
}

public interface IBoardPiece
{
    /// <summary>The screws that still hold this piece.</summary>
    IReadOnlyCollection<IBoardScrew> Screws { get; }
}
