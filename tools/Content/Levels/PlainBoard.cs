using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>The rules of the board, without time or physics: a whole level takes a millisecond.</summary>
public sealed class PlainBoard : IBoard
{
    const int OpenBoxes = 2, SpotCount = 5;

    readonly Queue<MyColor> scripted = [];
    readonly List<Screw> screws;
    readonly List<Piece> pieces;
    readonly Box[] boxes = [.. Enumerable.Range(0, 4).Select(_ => new Box())];
    readonly Spot[] spots = [.. Enumerable.Range(0, SpotCount).Select(_ => new Spot())];

    public PlainBoard(ScrewGraph graph, IReadOnlyList<MyColor> colors, RandomSource random)
    {
        pieces = [.. Enumerable.Range(0, graph.HeldPlates.Max() + 1).Select(_ => new Piece())];
        List<Piece> BlockersOf(int screw) => [.. graph.Blockers[screw].Select(blocker => pieces[blocker])];
        screws = [.. graph.HeldPlates.Select((piece, i) => new Screw(i, colors[i], pieces[piece], BlockersOf(i)))];
        foreach (var screw in screws) screw.HeldPiece.Remaining.Add(screw);
        Director = new(random, new Log());
        Director.SetUp(this);
    }

    /// <summary>The game's own director. Set its difficulty before the run begins.</summary>
    public BoxDirector Director { get; }

    /// <summary>The colours of all boxes opened so far.</summary>
    public List<MyColor> Opened { get; } = [];

    /// <summary>The most screws that have been waiting in the free spots at the same time.</summary>
    public int MostInSpots { get; private set; }

    public bool IsWon => screws.Count == 0;
    public bool IsLost { get; private set; }

    public IReadOnlyList<IBoardBox> Boxes => boxes;
    public IReadOnlyList<IBoardSpot> Spots => spots;
    public IReadOnlyList<IBoardScrew> Tray => [];
    public IReadOnlyList<IBoardScrew> Screws => screws;
    public IReadOnlyList<IBoardPiece> Pieces => pieces;

    /// <param name="queue">The colours of the first boxes, before the director is asked for more.</param>
    public void Begin(IEnumerable<MyColor> queue)
    {
        foreach (var color in queue) scripted.Enqueue(color);
        foreach (var box in boxes[..OpenBoxes]) Open(box);
    }

    public void Take(IBoardScrew taken)
    {
        var screw = (Screw)taken;
        screws.Remove(screw);
        screw.HeldPiece.Remaining.Remove(screw);
        if (screw.HeldPiece.Remaining.Count == 0)
        {
            pieces.Remove(screw.HeldPiece);
            foreach (var other in screws) other.BlockingPieces.Remove(screw.HeldPiece);
            Director.OnLevelObjectRemove(screw.HeldPiece);
        }
        Director.OnScrewRemoved(screw);
        if (!TryPutInBox(screw)) spots.First(spot => spot.Held == null).Held = screw;
        MostInSpots = Math.Max(MostInSpots, spots.Count(spot => spot.Held != null));
        while (boxes.FirstOrDefault(box => box.State == BoxState.DISABLED) is { } full)
        {
            Open(full);
            foreach (var spot in spots)
                if (spot.Held != null && TryPutInBox(spot.Held)) spot.Held = null;
        }
        IsLost = !IsWon && spots.All(spot => spot.Held != null);
    }

    bool TryPutInBox(Screw screw)
    {
        if (Array.Find(boxes, box => box.State == BoxState.ACTIVE && box.Color == screw.Color) is not { } box) return false;
        box.Held.Add(screw);
        if (box.Held.Count == BoardState.screwPerBox) box.State = BoxState.DISABLED;
        return true;
    }

    void Open(Box box)
    {
        box.Held.Clear();
        box.State = BoxState.EMPTY;
        var next = scripted.Count > 0 ? scripted.Dequeue() : Director.GetSmartNextBoxColor() ?? ColorRule.Next(this, Director.Random);
        if (next is not { } color) return;
        (box.State, box.Color) = (BoxState.ACTIVE, color);
        Opened.Add(color);
    }

    sealed class Box : IBoardBox
    {
        public BoxState State { get; set; } = BoxState.LOCKED;
        public MyColor Color { get; set; }
        public List<Screw> Held { get; } = [];
        public IReadOnlyList<IBoardScrew> Screws => Held;
    }

    sealed class Spot : IBoardSpot
    {
        public Screw? Held { get; set; }
        public IBoardScrew? Screw => Held;
    }

    sealed class Piece : IBoardPiece
    {
        public List<Screw> Remaining { get; } = [];
        public IReadOnlyCollection<IBoardScrew> Screws => Remaining;
    }

    sealed class Screw(int index, MyColor color, Piece heldPiece, List<Piece> blockingPieces) : IBoardScrew
    {
        public int Index => index;
        public MyColor Color => color;
        public Piece HeldPiece => heldPiece;
        public List<Piece> BlockingPieces => blockingPieces;
        public IReadOnlyList<IBoardPiece> Blockers => blockingPieces;
        public SScrew Node { get; } = new();
    }
}
