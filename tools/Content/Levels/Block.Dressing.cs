using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// What covers the wood: skins, single plates and prints. On the side of a revolved part, y is the height above its foot.
public sealed partial class Block
{
    public Dictionary<int, Skin> Skins { get; } = [];

    /// <summary>Single plates on top of the others: a door, a window, a wing.</summary>
    public List<PlateRecipe> Details { get; } = [];

    /// <summary>How far the round plate over a revolved part's pointed end reaches along its outline.</summary>
    public float Pole { get; private set; } = 0.24f;

    /// <summary>Covers these faces or, if none are given, the side of a revolved part. Add prints and single plates afterwards.</summary>
    public Block Cover(Skin skin, params int[] faces)
    {
        foreach (int face in faces.DefaultIfEmpty(Side))
            Skins[face] = UpDirection(face).X == 0
                ? skin
                : skin with { Rows = skin.Columns, Columns = skin.Rows, IsPillared = !skin.IsPillared };
        return this;
    }

    /// <summary>Covers each of these flat faces with one large plate, which hides this many rows and columns of small ones.</summary>
    public Block Lid(Tint tint, int rows, int columns, params int[] faces) => Cover(new(rows, columns, tint) { HasLid = true }, faces);

    /// <summary>Sets the tints below the surface for all skins so far: one for each shell, from the outside in.</summary>
    public Block Lined(params Tint[] inside)
    {
        foreach (var (face, skin) in Skins) Skins[face] = skin with { Inside = inside };
        return this;
    }

    /// <summary>Covers the pointed upper end of a revolved part with a round plate that reaches this far down.</summary>
    public Block Tip(Tint tint, float reach)
    {
        Pole = reach;
        return Cover(new(1, 1, tint) { Inside = Skins.GetValueOrDefault(Side)?.Inside }, Cap);
    }

    /// <summary>Prints eyes and a mouth. They get one unbroken plate, and no screw comes near them.</summary>
    public Block Face(int face, float x, float y, IEnumerable<MarkRecipe> marks, float angle = 0)
    {
        Print(face, x, y, marks, angle).prints[^1].isFace = true;
        return this;
    }

    /// <summary>Prints a pattern on the outermost plates, or on a bare face. Screws may sit on it.</summary>
    public Block Print(int face, float x, float y, IEnumerable<MarkRecipe> marks, float angle = 0) =>
        AddPrint(new() { face = face, at = PointOn(face, x, y), angle = angle, shell = ShellOver(face) - 1 }, marks);

    /// <summary>Prints the same pattern this many times around a revolved part, upright along its axis.</summary>
    public Block PrintAround(int count, float y, IEnumerable<MarkRecipe> marks, float first = 0) =>
        Each([.. Enumerable.Range(0, count).Select(i => first + 360f * i / count)], (_, angle) =>
            AddPrint(new() { at = PointOn(Side, 0, y), angle = angle, shell = ShellOver(Side) - 1 }, marks, Vector2.UnitY));

    /// <summary>Prints a picture on the bare wood, for the player to find under the plates.</summary>
    public Block Hides(int face, float x, float y, IEnumerable<MarkRecipe> marks, float angle = 0) =>
        AddPrint(new() { face = face, at = PointOn(face, x, y), angle = angle, shell = -1 }, marks);

    /// <summary>Adds a single plate on top of the skin. Its corners are relative to x and y.</summary>
    public Block Plate(int face, Tint tint, float x, float y, Vector2[] corners, float angle = 0)
    {
        var middle = PointOn(face, x, y);
        Details.Add(new() { face = face, tint = tint, angle = angle, shell = ShellOver(face), rounding = 0.06f });
        Details[^1].corners = [.. corners.Select(corner => FromUpright(UpDirection(face, angle), corner) + middle)];
        return this;
    }

    public Block Disc(int face, Tint tint, float x, float y, float radius, float angle = 0)
    {
        Plate(face, tint, x, y, [default], angle).Details[^1].rounding = radius;
        return this;
    }

    /// <summary>
    /// Adds a single plate with two screws. Once one of them is out, it swings on the other. It stays flat on a round part, and must be
    /// at least 0.3 wide.
    /// </summary>
    public Block Flap(int face, Tint tint, float x, float y, Vector2[] corners, float angle = 0)
    {
        const float FromEdge = 0.085f;
        var flap = Plate(face, tint, x, y, corners, angle).Details[^1];
        var (middle, within) = (Polygon.Middle(flap.corners), Polygon.Extent(corners).Max - new Vector2(FromEdge));
        var reach = FromUpright(UpDirection(face, angle), new Vector2(within.X, corners.Length == 4 ? -Math.Max(0, within.Y) : 0));
        flap.screws = [Round(middle - reach), Round(middle + reach)];
        flap.colors = new MyColor[flap.screws.Length];
        flap.isFlat = depth == 0;
        return this;
    }

    /// <summary>Adds the same flap at several angles around a revolved part.</summary>
    public Block Flaps(Tint tint, float y, Vector2[] corners, params float[] angles) =>
        Each(angles, (_, angle) => Flap(Side, tint, 0, y, corners, angle));

    /// <summary>Puts the single plate that was added last on top of the one before it, so that it has to come off first.</summary>
    public Block OnTop()
    {
        Details[^1].shell = Details[^2].shell + 1;
        return this;
    }

    /// <summary>Stacks one disc for each tint, each smaller than the one below it.</summary>
    public Block Pile(int face, float x, float y, float radius, params Tint[] tints)
    {
        Disc(face, tints[0], x, y, radius);
        for (int i = 1; i < tints.Length; i++) Disc(face, tints[i], x, y, Round(radius * (1 - i / (tints.Length + 0.5f)))).OnTop();
        return this;
    }

    /// <summary>Adds a print to the single plate that was added last.</summary>
    public Block Showing(IEnumerable<MarkRecipe> marks)
    {
        var plate = Details[^1];
        var (min, max) = Polygon.Extent(plate.corners);
        return AddPrint(new() { face = plate.face, at = Round((min + max) / 2), angle = plate.angle, shell = plate.shell }, marks);
    }

    /// <summary>Applies the same step for each of these angles, faces or places.</summary>
    public Block Each<T>(T[] places, Func<Block, T, Block> dress) => places.Aggregate(this, dress);

    /// <summary>Whether the block's skin covers this plate.</summary>
    public bool IsBelow(PlateRecipe plate) => Skins.TryGetValue(plate.face, out var skin) && plate.shell < skin.Shells - 1;

    int ShellOver(int face) => Skins.ContainsKey(face) ? 1 : 0;

    /// <summary>Adds a print. Where its marks overlap, later ones lie on top.</summary>
    Block AddPrint(PrintRecipe print, IEnumerable<MarkRecipe> marks, Vector2? up = null)
    {
        print.marks = [.. marks.Select(mark => FromUpright(up ?? UpDirection(print.face, print.angle), mark))];
        var extents = print.marks.Select(mark => Polygon.Extent([.. mark.Pieces().SelectMany(piece => piece)])).ToArray();
        foreach (var (i, mark) in print.marks.Index())
            foreach (var (k, below) in print.marks[..i].Index())
            {
                var shared = Vector2.Min(extents[i].Max, extents[k].Max) - Vector2.Max(extents[i].Min, extents[k].Min);
                if (shared is { X: > 0, Y: > 0 }) mark.layer = Math.Max(mark.layer, below.layer + (below.tint == mark.tint ? 0 : 1));
            }
        prints = [.. prints, print];
        return this;
    }

    Vector2 PointOn(int face, float x, float y) =>
        depth == 0 && face == Side ? Round(new Vector2(x, DistanceTo(y))) : FromUpright(UpDirection(face), new Vector2(x, y));

    /// <summary>Returns which way is up in the face's own coordinates. On a face seen from above, that is towards the back.</summary>
    Vector2 UpDirection(int face, float angle = 0)
    {
        float sideways = MathF.Sin(float.DegreesToRadians(angle));
        if (depth == 0 && face == Side && axis != Axis.Up && MathF.Abs(sideways) > 0.3f) return Math.Sign(sideways) * Vector2.UnitX;
        if (depth == 0) return face == Foot ? -Vector2.UnitY : Vector2.UnitY;
        if (face < 0 || axis != Axis.Front) return Vector2.UnitY;
        float rightwards = Polygon.Normals(Corners())[face].X;
        return MathF.Abs(rightwards) < 0.2f ? -Vector2.UnitY : Math.Sign(rightwards) * Vector2.UnitX;
    }

    /// <summary>Converts from an upright drawing to the coordinates of the face.</summary>
    static Vector2 FromUpright(Vector2 up, Vector2 point) => Round(point.X * new Vector2(up.Y, -up.X) + point.Y * up);

    static MarkRecipe FromUpright(Vector2 up, MarkRecipe mark) => new()
    {
        tint = mark.tint,
        points = [.. mark.points.Select(point => FromUpright(up, point))],
        size = Vector2.Abs(FromUpright(up, mark.size)),
    };

    /// <summary>Returns the distance along a revolved part's outline up to this height.</summary>
    float DistanceTo(float height)
    {
        float way = 0;
        foreach (var (from, to) in outline.Zip(outline.Skip(1)))
        {
            if (to.Y >= height && to.Y > from.Y) return way + Vector2.Distance(from, to) * (height - from.Y) / (to.Y - from.Y);
            way += Vector2.Distance(from, to);
        }
        return way;
    }
}
