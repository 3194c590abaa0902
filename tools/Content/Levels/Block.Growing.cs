using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// Makes room for more screws without changing the look.
public sealed partial class Block
{
    /// <summary>The width that the wood of a revolved part must keep.</summary>
    const float Slimmest = 0.32f;

    /// <summary>The thickness of the boards that close the gaps between the shells on bare faces.</summary>
    const float Board = 0.03f;

    int maxInnerShells = int.MaxValue;

    /// <summary>How many of the shells lie inside the shape that the block was drawn with.</summary>
    public int InnerShells { get; private set; }

    public bool TakesShells => maxInnerShells > 0 && (depth > 0 ? Skins.Count > 0 : Skins.ContainsKey(Side));

    /// <summary>Limits the block to one shell, however many the other blocks have.</summary>
    public Block Thin()
    {
        maxInnerShells = 0;
        return this;
    }

    /// <summary>Limits the block to two shells, so that ears and horns stay close to its wood.</summary>
    public Block Shallow()
    {
        maxInnerShells = Math.Min(maxInnerShells, 1);
        return this;
    }

    /// <summary>Scales the block and its plates, but not its screws.</summary>
    public void Scale(float scale)
    {
        (outline, path) = ([.. outline.Select(point => Round(point * scale))], [.. path.Select(point => Round(point * scale))]);
        (depth, girth, at) = (Round(depth * scale), Round(girth * scale), Round(at * scale));
        Redraw(_ => new(scale), _ => true);
    }

    /// <summary>Cuts back the wood under the skin, and fills the space with more shells. Slim blocks get fewer, or none.</summary>
    /// <returns>Boards in place of its bare faces, so that nobody looks into a gap between the shells.</returns>
    public Block[] AddInnerShells(int shells)
    {
        InnerShells = Math.Min(shells, maxInnerShells);
        while (InnerShells > 0 && !CanAddInnerShells()) InnerShells--;
        if (InnerShells == 0) return [];

        Block[] boards = [.. depth > 0 ? PrismBoards() : TurnedBoards()];
        foreach (var board in boards) board.Paint(tint == Tint.Wood ? Skins.Values.First().Tints[0] : tint);
        if (depth > 0) CutBackPrism();
        else CutBackLathe();
        foreach (var detail in Details.Where(detail => Skins.ContainsKey(detail.face))) detail.shell += InnerShells;
        foreach (var print in prints.Where(print => print.shell >= 0 && Skins.ContainsKey(print.face))) print.shell += InnerShells;
        foreach (var (face, skin) in Skins) Skins[face] = skin with { Shells = skin.Shells + InnerShells };
        return boards;
    }

    /// <summary>Creates a dowel from this block's nearest end to the centre of the other block.</summary>
    public Block DowelTo(Block other)
    {
        var middle = other.Wood().Mesh.Bounds.Center;
        var nearest = Wood().Mesh.Vertices
            .Select(vertex => vertex.Position)
            .OrderBy(point => Vector3.Distance(point, middle))
            .Take(12)
            .ToList();
        return Bent(0.035f, 0.035f, Round(nearest.Aggregate((sum, point) => sum + point) / nearest.Count), Round(middle)).Paint(other.tint);
    }

    /// <summary>Returns how far a face moves inwards. A bare face makes room for its board, unless something is attached to it.</summary>
    float CutOf(int face) =>
        Skins.ContainsKey(face) ? InnerShells * PlateShape.Step
        : Shape() is Lathe lathe && lathe.IsPointed(face) ? 0
        : prints.Any(print => print.face == face) || Details.Exists(detail => detail.face == face) ? 0
        : Board;

    bool HasBoard(int face) => CutOf(face) == Board;

    bool CanAddInnerShells()
    {
        const float Shortest = 0.02f, Flattest = 0.16f;
        float length = (depth > 0 ? depth : outline[^1].Y) - CutOf(Cap) - CutOf(Foot);
        if (length < Flattest) return false;
        if (depth == 0) return 2 * (Polygon.Extent(outline).Max.X - CutOf(Side)) * Math.Min(squash.X, squash.Z) >= Slimmest;

        // No side of the outline may shrink to nothing or flip over, and each covered one must still have room for a screw.
        var (before, after) = (Corners(), CutBack());
        return Enumerable.Range(0, before.Length).All(i =>
            Vector2.Dot(Vector2.Normalize(Edge(before, i)), Edge(after, i)) >= (Skins.ContainsKey(i) ? Flattest : Shortest));

        static Vector2 Edge(Vector2[] corners, int i) => corners[(i + 1) % corners.Length] - corners[i];
    }

    Vector2[] Corners() => Polygon.Area(outline) < 0 ? [.. outline.Reverse()] : outline;

    Vector2[] CutBack()
    {
        var corners = Corners();
        var sides = Polygon.Normals(corners);
        return [.. corners.Select((corner, i) => Round(corner - Meeting((i + sides.Length - 1) % sides.Length, i)))];

        // How far a corner moves when its two sides move in.
        Vector2 Meeting(int one, int other)
        {
            var (a, b, first, second) = (sides[one], sides[other], CutOf(one), CutOf(other));
            return new Vector2(first * b.Y - second * a.Y, second * a.X - first * b.X) / Polygon.Cross(a, b);
        }
    }

    IEnumerable<Block> PrismBoards()
    {
        const float Far = 9;
        var corners = Corners();
        if (HasBoard(Foot)) yield return Like(corners, Board, new(0, 0, (Board - depth) / 2));
        if (HasBoard(Cap)) yield return Like([.. corners.Select(corner => corner * taper)], Board, new(0, 0, (depth - Board) / 2));
        foreach (var (i, side) in Polygon.Normals(corners).Index().Where(side => HasBoard(side.Index)))
        {
            var strip = Polygon.Slice(corners, side, Vector2.Dot(corners[i], side) - Board, Far);
            yield return Like(Polygon.WithoutShortSides(strip, 0.012f), depth, default).Taper(taper.X);
        }
    }

    IEnumerable<Block> TurnedBoards()
    {
        var (foot, top) = (outline[0], outline[^1]);
        if (HasBoard(Foot)) yield return Like([foot, foot with { Y = Board }], 0, default);
        if (HasBoard(Cap)) yield return Like([top with { Y = 0 }, top with { Y = Board }], 0, new(0, top.Y - Board, 0));
    }

    /// <summary>Creates a block with the same orientation, at a position in this block's own space.</summary>
    Block Like(Vector2[] corners, float length, Vector3 place) => new()
    {
        outline = [.. corners.Select(Round)],
        depth = length,
        at = Round(Vector3.Transform(place, Place())),
        axis = axis,
        turn = turn,
        squash = squash,
    };

    void CutBackPrism()
    {
        var (before, near, far) = ((Prism)Shape(), CutOf(Foot), CutOf(Cap));
        outline = CutBack();
        at = Round(Vector3.Transform(new(0, 0, (near - far) / 2), Place()));
        depth = Round(depth - near - far);
        foreach (var print in prints.Where(print => print.isFace))
        {
            var ratio = SizeOf(((Prism)Shape()).Faces[print.face]) / SizeOf(before.Faces[print.face]);
            print.shrink = Round(MathF.Pow(Math.Min(ratio.X, ratio.Y), 1f / InnerShells));
        }

        static Vector2 SizeOf(FlatFace face) => Polygon.Extent(face.Corners).Max - Polygon.Extent(face.Corners).Min;
    }

    void CutBackLathe()
    {
        var (before, (_, max), near) = ((Lathe)Shape(), Polygon.Extent(outline), CutOf(Foot));
        var scale = new Vector2(1 - CutOf(Side) / max.X, 1 - (near + CutOf(Cap)) / max.Y);
        outline = [.. outline.Select(point => Round(point * scale))];
        at = Round(Vector3.Transform(new(0, near, 0), Place()));
        float along = ((Lathe)Shape()).Profile.Length / before.Profile.Length;
        Redraw(face => face == Side ? new(scale.X, along) : new(along), face => face == Side || before.IsPointed(face));
    }

    /// <summary>Fits everything drawn on the faces to their new size. Flat plates on round faces only move.</summary>
    void Redraw(Func<int, Vector2> scaleOf, Func<int, bool> isTouched)
    {
        Pole *= scaleOf(Cap).Y;
        foreach (var print in prints.Where(print => isTouched(print.face)))
        {
            bool isOnFlat = Details.Exists(plate => plate.isFlat && (plate.shell, plate.angle) == (print.shell, print.angle));
            print.at = Round(print.at * scaleOf(print.face));
            if (!isOnFlat && (print.shell >= 0 || InnerShells == 0)) print.scale = Round(print.scale * scaleOf(print.face));
        }
        foreach (var detail in Details.Where(detail => isTouched(detail.face)))
        {
            var (scale, middle) = (scaleOf(detail.face), Polygon.Middle(detail.corners));
            detail.corners = [.. detail.corners.Select(Follow)];
            detail.screws = [.. detail.screws.Select(point => Round(Follow(point)))];
            if (detail.corners.Length == 1) detail.rounding = Round(detail.rounding * scale.X);

            Vector2 Follow(Vector2 point) => detail.isFlat ? point - middle + middle * scale : point * scale;
        }
    }
}
