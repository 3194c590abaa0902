using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Covers the blocks of a model with plates, shell by shell, leaving room for whatever is in the way.</summary>
/// <param name="widths">The minimum widths of the outermost plates and of those below them, wherever tints and faces allow it.</param>
public sealed class Cladding(Space space, (float Outermost, float Below) widths, Action<string> note)
{
    /// <summary>The minimum width of a plate, and the minimum area of one that has been cut to make room for something else.</summary>
    const float Narrowest = 0.13f, Smallest = 0.02f;

    /// <summary>The distance between the points at which a plate is tested for obstacles.</summary>
    const float Step = 0.02f;

    public static void Cover(IReadOnlyList<Block> blocks, (float Outermost, float Below) widths, Action<string> note)
    {
        using var space = new Space();
        var cladding = new Cladding(space, widths, note);
        var targets = blocks.Select((block, number) => new Target(block, number)).ToArray();
        foreach (var block in blocks) space.AddWood(block);
        // The shells where the thing was drawn come first: those inside it make room for them, never the other way round.
        var rounds = targets.SelectMany(target =>
            Enumerable.Range(0, target.Shells).Select(shell => (Target: target, Shell: shell, Out: shell - target.Block.InnerShells)));
        foreach (var round in rounds.OrderBy(round => (round.Out < 0, Math.Abs(round.Out)))) cladding.Cover(round.Target, round.Shell);
        foreach (var target in targets) target.Block.plates = [.. target.Plates];
    }

    /// <summary>A block that is being covered, and the plates that it has so far.</summary>
    sealed class Target
    {
        public Target(Block block, int number)
        {
            (Block, Number, Solid, Place) = (block, number, block.Shape(), block.Place());
            Bands = [.. Solid is Lathe lathe ? BandsOf(lathe) : []];
            Faces = Solid is Prism prism ? [.. prism.Faces.Keys] : [.. Enumerable.Range(0, Bands.Length), Solid.Cap, Solid.Base];
            Shells = block.Skins.Values.Select(skin => skin.Shells)
                .Concat(block.Details.Select(detail => detail.shell + 1))
                .DefaultIfEmpty()
                .Max();
        }

        public Block Block { get; }
        public int Number { get; }
        public Solid Solid { get; }
        public Matrix4x4 Place { get; }
        public int[] Faces { get; }
        public int Shells { get; }
        public List<PlateRecipe> Plates { get; } = [];

        public IEnumerable<PrintRecipe> FacesOn(int face) => Block.prints.Where(print => print.isFace && print.face == face);

        public int ShellsOn(int face) => Block.Skins.GetValueOrDefault(face)?.Shells ?? 0;

        /// <summary>
        /// Where each side of a revolved part begins and ends, as distances along its outline. A new side begins wherever that bends
        /// sharply.
        /// </summary>
        public (float From, float To)[] Bands { get; }

        IEnumerable<(float, float)> BandsOf(Lathe lathe)
        {
            const float Sharp = 0.6f;
            var outline = Block.outline;
            float along = 0, from = lathe.IsPointed(Solid.Base) ? Block.Pole : 0;
            for (int i = 1; i < outline.Length; i++)
            {
                var side = outline[i] - outline[i - 1];
                along += side.Length();
                bool isLast = i == outline.Length - 1;
                if (!isLast && Bend(side, outline[i + 1] - outline[i]) < Sharp) continue;
                yield return (from, isLast && lathe.IsPointed(Solid.Cap) ? along - Block.Pole : along);
                from = along;
            }

            static float Bend(Vector2 side, Vector2 next) => MathF.Abs(MathF.Atan2(Polygon.Cross(side, next), Vector2.Dot(side, next)));
        }
    }

    void Cover(Target target, int shell)
    {
        foreach (var detail in target.Block.Details)
            if (detail.shell == shell) Lay(target, detail);
        foreach (int face in target.Faces)
            if (target.Block.Skins.TryGetValue(face, out var skin) && skin.Shells > shell)
            {
                if (target.Solid is Lathe lathe && face >= 0) CoverBand(target, lathe, target.Bands[face], skin, shell);
                else if (target.Solid is Lathe pointed && pointed.IsPointed(face)) CoverPole(target, face, skin, shell);
                else CoverWall(target, face, skin, shell);
            }
    }

    /// <summary>Covers a flat face with rows of plates, each cut into columns. The seams shift from shell to shell.</summary>
    void CoverWall(Target target, int number, Skin skin, int shell)
    {
        var face = (FlatFace)target.Solid.Face(number)!;
        var area = face.Area(shell, [.. face.Corners.Select((_, side) => target.ShellsOn(
            target.Solid is Prism prism ? prism.NeighborAt(face, side) : number == Solid.Cap ? target.Bands.Length - 1 : 0))]);
        int depth = skin.Shells - 1 - shell;
        if (skin.HasLid && depth == 0) skin = skin with { Rows = 1, Columns = 1 };
        else if (skin.HasLid) depth--;
        if (target.Solid is Lathe && skin is { Rows: 1, Columns: 1 })
        {
            float radius = MathF.Round(Polygon.Extent(area).Max.X, 3);
            Lay(target, new() { face = number, corners = [default], rounding = radius, shell = shell, tint = skin.TintOf(shell, 0, 0) });
            return;
        }
        var (min, max) = Polygon.Extent(area);
        bool hasFace = target.FacesOn(number).Any(), isStriped = depth == 0 && skin.Tints.Length > 1;
        int within = hasFace ? 0 : depth % 2, rows = Count(skin.Rows, max.Y - min.Y, isStriped && !skin.IsPillared);
        for (int row = 0; row < rows; row++)
        {
            var strip = SliceOf(area, Vector2.UnitY, min.Y, max.Y, row, rows);
            if (strip.Length < 3) continue;
            var (left, right) = Polygon.Extent(strip);
            int columns = Count(skin.Columns, right.X - left.X, isStriped && skin.IsPillared);
            for (int column = 0; column < columns; column++)
            {
                var plate = SliceOf(strip, Vector2.UnitX, left.X, right.X, column, columns);
                if (plate.Length > 2)
                    LayAround(target, number, 0, Polygon.Inset(plate, PlateShape.Seam / 2), shell, skin.TintOf(shell, row, column));
            }
        }

        // Every other shell has one row or column more or fewer, so that its seams don't line up with those around it.
        int Count(int outermost, float length, bool isStripe)
        {
            float width = WidthAt(depth);
            if (!hasFace && !isStripe) outermost = Fewer(outermost, length, width, least: 1);
            return length / (outermost + within) > Math.Max(0.3f, 0.9f * width) ? outermost + within : Math.Max(1, outermost - within);
        }
    }

    float WidthAt(int depth) => depth == 0 ? widths.Outermost : widths.Below;

    static int Fewer(int count, float length, float width, int least) =>
        width == 0 ? count : Math.Clamp((int)(length / width), Math.Min(least, count), count);

    void CoverPole(Target target, int number, Skin skin, int shell) => Lay(target, new()
    {
        face = number,
        corners = [default],
        rounding = target.Block.Pole - PlateShape.Seam / 2,
        shell = shell,
        tint = skin.TintOf(shell, 0, 0),
    });

    void CoverBand(Target target, Lathe solid, (float From, float To) band, Skin skin, int shell)
    {
        var (from, to) = band;
        if (to - from < Narrowest)
        {
            note($"{Names.Of(target.Block, target.Number)} has a band that is too narrow for plates");
            return;
        }
        // At a flat end, the band reaches as far as the shells there.
        if (from == 0) from -= Math.Min(shell, target.ShellsOn(Solid.Base)) * PlateShape.Step;
        if (to > solid.Profile.Length - 0.001f) to += Math.Min(shell, target.ShellsOn(Solid.Cap)) * PlateShape.Step;
        int rows = skin.Rows, within = skin.Shells - 1 - shell;
        for (int row = 0; row < rows; row++)
        {
            float height = (to - from) * (skin.StartOf(row + 1) - skin.StartOf(row));
            float middle = from + (to - from) * skin.StartOf(row) + height / 2;
            float around = MathF.Tau * solid.Profile.Point(middle).X;
            // A face is centred on a plate, in every shell.
            var face = target.FacesOn(Lathe.Side).FirstOrDefault(face => MathF.Abs(face.at.Y - middle) < height / 2);
            bool isFixed = face != null || skin.IsPillared && skin.Tints.Length > 1;
            int columns = isFixed ? skin.Columns : Fewer(skin.Columns, around, WidthAt(within), least: 3);
            float first = face?.angle
                ?? (skin.IsPillared ? within : row + within) % 2 * 180f / columns;
            for (int column = 0; column < columns; column++)
            {
                float turn = first + column * 360f / columns;
                // Seams get wider further out, so they start narrower on outer shells.
                float seam = PlateShape.Seam * around / (around + MathF.Tau * shell * PlateShape.Step);
                var plate = Polygon.Rectangle(around / columns - seam, height - PlateShape.Seam, new(0, middle));
                LayAround(target, Lathe.Side, turn, plate, shell, skin.TintOf(shell, row, column));
            }
        }
    }

    static Vector2[] SliceOf(Vector2[] area, Vector2 along, float from, float to, int number, int count)
    {
        if (count == 1) return area;
        float start = from + (to - from) * number / count, end = from + (to - from) * (number + 1) / count;
        return Polygon.WithoutShortSides(Polygon.Slice(area, along, start, end));
    }

    /// <summary>Lays a plate, or the pieces of it that are left around whatever is in the way.</summary>
    void LayAround(Target target, int number, float angle, Vector2[] corners, int shell, Tint tint)
    {
        var face = target.Solid.Face(number, angle * MathF.PI / 180, Polygon.Middle(corners).Y)!;
        // Rather than leave a plate out, let it reach a little into the boards around it.
        var pieces = PiecesWithin(border: 0.009f);
        if (pieces.Count == 0) pieces = PiecesWithin(border: 0.015f);
        if (pieces.Count == 0)
        {
            var plate = new PlateRecipe { face = number, angle = angle, shell = shell, tint = tint };
            note($"{Names.Of(target.Block, target.Number, plate)} was left out: something else is in its place");
        }
        foreach (var piece in pieces)
        {
            var settled = piece;
            float turned = angle;
            if (number == Lathe.Side && target.Solid is Lathe { Profile: var profile })
            {
                // Redraw the piece around its own centre, where the part may be slimmer.
                var (min, max) = Polygon.Extent(piece);
                var (before, after) = (profile.Point(Polygon.Middle(corners).Y).X, profile.Point(Polygon.Middle(piece).Y).X);
                float middle = (min.X + max.X) / 2;
                turned += middle / before * 180 / MathF.PI;
                settled = [.. piece.Select(corner => new Vector2((corner.X - middle) * after / before, corner.Y))];
            }
            Lay(target, new()
            {
                face = number,
                angle = MathF.Round(turned, 1),
                corners = Shorten([.. settled.Select(Round)]),
                shell = shell,
                tint = tint,
            });
        }

        List<Vector2[]> PiecesWithin(float border)
        {
            List<Vector2[]> left = [corners];
            foreach (var body in Clusters(FindObstacles(corners, border, face, target.Place, shell)))
                left = [.. left.SelectMany(piece => CutAround(piece, body))];
            return left;
        }
    }

    void Lay(Target target, PlateRecipe plate)
    {
        plate.corners = [.. plate.corners.Select(Round)];
        space.Add(new Tile(plate, target.Block, target.Solid));
        target.Plates.Add(plate);
    }

    /// <summary>Returns the points of a plate that are already taken. Its outermost border may touch the plates of other faces.</summary>
    List<Vector2> FindObstacles(Vector2[] corners, float border, Face face, Matrix4x4 place, int shell)
    {
        const float Radius = 0.006f;
        const float Low = PlateShape.BaseGap + 2 * Radius, High = PlateShape.BaseGap + PlateShape.Thickness - 2 * Radius;
        var within = Polygon.Inset(corners, border);
        var (min, max) = Polygon.Extent(within);
        var taken = new List<Vector2>();
        for (float x = min.X; x <= max.X; x += Step)
            for (float y = min.Y; y <= max.Y; y += Step)
            {
                var point = new Vector2(x, y);
                if (Polygon.Clamp(within, point) != point) continue;
                var at = Matrix4x4.CreateTranslation(0, 0, shell * PlateShape.Step) * face.At(point) * place;
                var up = Vector3.TransformNormal(Vector3.UnitZ, at);
                if (space.Between(at.Translation + up * Low, at.Translation + up * High, Radius).Count > 0) taken.Add(point);
            }
        return taken;
    }

    /// <summary>Groups the points into one cluster for each obstacle.</summary>
    static IEnumerable<List<Vector2>> Clusters(List<Vector2> taken)
    {
        while (taken.Count > 0)
        {
            List<Vector2> body = [taken[0]];
            for (int i = 0; i < body.Count; i++)
            {
                var near = taken.FindAll(point => Vector2.Distance(point, body[i]) < 1.5f * Step);
                body.AddRange(near.Except(body));
                taken = [.. taken.Except(near)];
            }
            yield return body;
        }
    }

    /// <summary>
    /// Returns what is left of a plate beside an obstacle. Cuts run along the plate's own sides, so that the pieces keep its style.
    /// </summary>
    static IEnumerable<Vector2[]> CutAround(Vector2[] corners, List<Vector2> body)
    {
        const float Far = 9, Beside = PlateShape.Seam + 0.006f;
        var taken = body.FindAll(point => Vector2.Distance(Polygon.Clamp(corners, point), point) < 0.001f);
        if (taken.Count == 0)
        {
            yield return corners;
            yield break;
        }
        while (corners.Length > 2)
        {
            var (piece, side, border) = Polygon.Normals(corners).SelectMany(side => new[] { side, -side })
                .Select(side => (Side: side, Border: taken.Max(point => Vector2.Dot(point, side))))
                .Select(cut => (
                    Piece: Polygon.WithoutShortSides(Polygon.Slice(corners, cut.Side, cut.Border + Beside, Far)),
                    cut.Side,
                    cut.Border))
                .MaxBy(cut => cut.Piece.Length > 2 ? Polygon.Area(cut.Piece) : 0);
            if (piece.Length < 3 || Polygon.Area(piece) < Smallest) yield break;
            if (IsWide(piece)) yield return piece;
            corners = Polygon.WithoutShortSides(Polygon.Slice(corners, side, -Far, border + Beside - PlateShape.Seam));
        }
    }

    static bool IsWide(Vector2[] corners) => Polygon.Normals(corners).All(side =>
        corners.Max(corner => Vector2.Dot(corner, side)) - corners.Min(corner => Vector2.Dot(corner, side)) > Narrowest);

    static Vector2[] Shorten(Vector2[] corners) => corners is [var low, var right, var high, var left]
        && (low.Y, right.X, high.Y, left.X) == (right.Y, high.X, left.Y, low.X) ? [low, high] : corners;

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X, 3) + 0f, MathF.Round(point.Y, 3) + 0f);
}
