using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>The rules of the board without its time and space: a whole level is played in a millisecond.</summary>
public sealed class PlainBoard : IBoard
{
    const int OpenBoxes = 2, SpotCount = 5;

    readonly Func<IBoard, MyColor?> nextColor;
    readonly List<Screw> screws;
    readonly List<Piece> pieces;
    readonly Box[] boxes = [.. Enumerable.Range(0, 4).Select(_ => new Box())];
    readonly Spot[] spots = [.. Enumerable.Range(0, SpotCount).Select(_ => new Spot())];

    /// <param name="nextColor">Chooses a colour for each new box.</param>
    public PlainBoard(Knots knots, IReadOnlyList<MyColor> colors, Func<IBoard, MyColor?> nextColor)
    {
        this.nextColor = nextColor;
        pieces = [.. Enumerable.Range(0, knots.Held.Max() + 1).Select(_ => new Piece())];
        List<Piece> BlockersOf(int screw) => [.. knots.Blockers[screw].Select(blocker => pieces[blocker])];
        screws = [.. knots.Held.Select((piece, i) => new Screw(i, colors[i], pieces[piece], BlockersOf(i)))];
        foreach (var screw in screws) screw.Holds.Left.Add(screw);
        foreach (var box in boxes[..OpenBoxes]) Open(box);
    }

    public bool IsWon => screws.Count == 0;
    public bool IsLost { get; private set; }

    public IReadOnlyList<IBoardBox> Boxes => boxes;
    public IReadOnlyList<IBoardSpot> Spots => spots;
    public IReadOnlyList<IBoardScrew> Tray => [];
    public IReadOnlyList<IBoardScrew> Screws => screws;
    public IReadOnlyList<IBoardPiece> Pieces => pieces;

    public void Take(IBoardScrew taken)
    {
        var screw = (Screw)taken;
        screws.Remove(screw);
        screw.Holds.Left.Remove(screw);
        if (screw.Holds.Left.Count == 0)
        {
            pieces.Remove(screw.Holds);
            foreach (var other in screws) other.Under.Remove(screw.Holds);
        }
        if (!Put(screw)) spots.First(spot => spot.Held == null).Held = screw;
        while (boxes.FirstOrDefault(box => box.Held.Count == Game.Board.Box.Capacity) is { } full)
        {
            Open(full);
            foreach (var spot in spots)
                if (spot.Held != null && Put(spot.Held)) spot.Held = null;
        }
        IsLost = !IsWon && spots.All(spot => spot.Held != null);
    }

    bool Put(Screw screw)
    {
        var box = boxes.FirstOrDefault(box =>
            box.State == BoxState.ACTIVE && box.Color == screw.Color && box.Held.Count < Game.Board.Box.Capacity);
        box?.Held.Add(screw);
        return box != null;
    }

    void Open(Box box)
    {
        box.Held.Clear();
        box.State = BoxState.EMPTY;
        if (nextColor(this) is { } color) (box.State, box.Color) = (BoxState.ACTIVE, color);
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
        public List<Screw> Left { get; } = [];
        public IReadOnlyCollection<IBoardScrew> Screws => Left;
    }

    sealed record Screw(int Index, MyColor Color, Piece Holds, List<Piece> Under) : IBoardScrew
    {
        public IReadOnlyList<IBoardPiece> Blockers => Under;
    }
}
