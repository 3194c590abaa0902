using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// Makes room for more screws, and keeps the look.
public sealed partial class Block
{
    /// <summary>Half the width that its wood keeps at least.</summary>
    const float Slimmest = 0.2f;

    /// <summary>So many shells lie within the shape that it was drawn with.</summary>
    public int Sunk { get; private set; }

    /// <summary>Plates grow with it, screws don't.</summary>
    public void Scale(float scale)
    {
        (outline, path) = ([.. outline.Select(point => Neat(point * scale))], [.. path.Select(point => Neat(point * scale))]);
        (depth, girth, at) = (Neat(depth * scale), Neat(girth * scale), Neat(at * scale));
        Redraw(_ => new(scale), _ => true);
    }

    /// <summary>Cuts the wood back below what covers it, and fills that room with more shells. Slim blocks get fewer, or none.</summary>
    public void Sink(int shells)
    {
        if (Skins.Count == 0 || depth == 0 && !Skins.ContainsKey(Lathe.Side)) return;
        var (min, max) = Polygon.Extent(outline);
        float half = depth > 0 ? Math.Min(depth, Math.Min(max.X - min.X, max.Y - min.Y)) / 2 : max.X * Math.Min(squash.X, squash.Z);
        if (Shape() is Lathe && (Skins.ContainsKey(Solid.Cap) || Skins.ContainsKey(Solid.Base))) half = Math.Min(half, max.Y - min.Y);
        Sunk = Math.Clamp((int)((half - Slimmest) / PlateShape.Step), 0, shells);
        while (Sunk > 0 && depth > 0 && LosesSide(Sunk * PlateShape.Step)) Sunk--;
        if (Sunk == 0) return;

        float cut = Sunk * PlateShape.Step, near = Skins.ContainsKey(Solid.Base) ? cut : 0, far = Skins.ContainsKey(Solid.Cap) ? cut : 0;
        if (depth > 0) SinkPulled(cut, near, far);
        else SinkTurned(cut, near, far);
        foreach (var (face, skin) in Skins) Skins[face] = skin with { Shells = skin.Shells + Sunk };
        foreach (var detail in Details) detail.shell += Sunk;
        foreach (var print in prints.Where(print => print.shell >= 0)) print.shell += Sunk;
    }

    /// <summary>From its nearest end into the middle of the other.</summary>
    public Block DowelTo(Block other)
    {
        var middle = other.Wood().Mesh.Bounds.Center;
        var nearest = Wood().Mesh.Vertices
            .Select(vertex => vertex.Position)
            .OrderBy(point => Vector3.Distance(point, middle))
            .Take(12)
            .ToList();
        return Bent(0.035f, 0.035f, Neat(nearest.Aggregate((sum, point) => sum + point) / nearest.Count), Neat(middle)).Paint(other.tint);
    }

    void SinkPulled(float cut, float near, float far)
    {
        outline = CutBack(cut);
        at = Neat(Vector3.Transform(new(0, 0, (near - far) / 2), Place()));
        depth = Neat(depth - near - far);
    }

    /// <summary>True when a short side of its outline would shrink to nothing, or turn over.</summary>
    bool LosesSide(float cut)
    {
        const float Shortest = 0.02f;
        var (before, after) = (CutBack(0), CutBack(cut));
        return Enumerable.Range(0, before.Length).Any(i => Vector2.Dot(Vector2.Normalize(Side(before, i)), Side(after, i)) < Shortest);

        static Vector2 Side(Vector2[] corners, int i) => corners[(i + 1) % corners.Length] - corners[i];
    }

    Vector2[] CutBack(float cut)
    {
        var corners = Polygon.Area(outline) < 0 ? [.. outline.Reverse()] : outline;
        var sides = Polygon.Normals(corners);
        return [.. corners.Select((corner, i) => Neat(corner - Meeting((i + sides.Length - 1) % sides.Length, i)))];

        // How far a corner moves when those of its two sides move in that are covered.
        Vector2 Meeting(int one, int other)
        {
            var (a, b) = (sides[one], sides[other]);
            float first = Skins.ContainsKey(one) ? cut : 0, second = Skins.ContainsKey(other) ? cut : 0;
            return new Vector2(first * b.Y - second * a.Y, second * a.X - first * b.X) / Polygon.Cross(a, b);
        }
    }

    void SinkTurned(float cut, float near, float far)
    {
        var (before, (_, max)) = ((Lathe)Shape(), Polygon.Extent(outline));
        var scale = new Vector2(1 - cut / max.X, 1 - (near + far) / max.Y);
        outline = [.. outline.Select(point => Neat(point * scale))];
        at = Neat(Vector3.Transform(new(0, near, 0), Place()));
        float along = ((Lathe)Shape()).Profile.Length / before.Profile.Length;
        Redraw(face => face == Lathe.Side ? new(scale.X, along) : new(along), face => face == Lathe.Side || before.IsPointed(face));
    }

    /// <summary>Lets what is drawn on its faces follow their new size.</summary>
    void Redraw(Func<int, Vector2> scaleOf, Func<int, bool> isTouched)
    {
        Pole *= scaleOf(Solid.Cap).Y;
        foreach (var detail in Details.Where(detail => isTouched(detail.face)))
        {
            var scale = scaleOf(detail.face);
            detail.corners = [.. detail.corners.Select(point => point * scale)];
            detail.screws = [.. detail.screws.Select(point => Neat(point * scale))];
            if (detail.corners.Length == 1) detail.rounding = Neat(detail.rounding * scale.X);
        }
        foreach (var print in prints.Where(print => isTouched(print.face)))
            (print.at, print.scale) = (Neat(print.at * scaleOf(print.face)), Neat(print.scale * scaleOf(print.face)));
    }
}
