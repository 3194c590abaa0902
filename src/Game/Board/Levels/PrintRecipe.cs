namespace Velkora.Game.Board;

/// <summary>A small picture on a face of a part, such as eyes and a smile, seeds, or something hidden on the wood.</summary>
public sealed class PrintRecipe
{
    public int face;

    /// <summary>On a revolved part: the angle from its front to the centre of the picture, in degrees.</summary>
    public float angle;

    /// <summary>The centre of the picture, in the same coordinates as the corners of a plate.</summary>
    public Vector2 at;

    public Vector2 scale = Vector2.One;

    /// <summary>The shell that the picture is on. Below 0, it is on the wood.</summary>
    public int shell;

    /// <summary>
    /// Whether the picture is a toy's face. Screws keep clear of it, and it appears again on each shell below and on the wood.
    /// </summary>
    public bool isFace;

    /// <summary>The size of the picture on each shell, relative to the shell above.</summary>
    public float shrink = 1;

    public MarkRecipe[] marks = [];

    public bool ShowsOn(int plateShell) => plateShell == shell || isFace && plateShell < shell;

    /// <summary>Returns the picture's patches in the drawing of a plate whose centre is at this angle and height.</summary>
    public IEnumerable<Patch> On(Solid solid, float plateAngle, float plateHeight, int plateShell)
    {
        var size = scale * MathF.Pow(shrink, Math.Max(0, shell - plateShell));
        var (stretch, shift) = (1f, 0f);
        if (solid is Lathe lathe && face == Lathe.Side)
        {
            float radius = lathe.Profile.Point(plateHeight).X;
            stretch = radius / lathe.Profile.Point(at.Y).X;
            shift = float.DegreesToRadians(MathF.IEEERemainder(angle - plateAngle, 360)) * radius;
        }
        return from mark in marks
               from piece in mark.Pieces()
               let corners = piece.Select(point => (at + point * size) * new Vector2(stretch, 1) + new Vector2(shift, 0))
               select new Patch([.. corners], mark.tint, mark.layer);
    }
}

/// <summary>
/// A shape in a picture. One point makes an oval, and several make a stroke. Without a size, they are the corners of a convex
/// polygon.
/// </summary>
public sealed class MarkRecipe
{
    public Tint tint;
    public Vector2[] points = [];

    /// <summary>The radii of the oval, or of the pen for the stroke.</summary>
    public Vector2 size;

    /// <summary>The number of other marks that lie below this one.</summary>
    public int layer;

    /// <summary>The number of sides of an oval. A large one has more, so that it looks round in a large window, too.</summary>
    int Sides => Math.Max(size.X, size.Y) switch
    {
        < 0.04f => 10,
        var radius => 2 * (int)Math.Clamp(41 * MathF.Sqrt(radius), 10, 18),
    };

    public IEnumerable<Vector2[]> Pieces()
    {
        if (size == default) return [Polygon.Area(points) < 0 ? [.. points.Reverse()] : points];
        if (points is [var middle]) return [[.. Polygon.Round(1, Sides).Select(point => middle + point * size)]];
        return points.Zip(points.Skip(1), (from, to) =>
        {
            float left = MathF.Atan2(to.Y - from.Y, to.X - from.X) + MathF.PI / 2;
            int half = size.X > 0.04f ? 10 : 4;
            return Enumerable.Range(0, 2 * half)
                .Select(i => (i < half ? from : to) + size * Polygon.Direction(left + (i - i / half) * MathF.PI / (half - 1)))
                .ToArray();
        });
    }
}
