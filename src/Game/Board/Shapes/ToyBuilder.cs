namespace Velkora.Game.Board.Shapes;

/// <summary>Collects what the parts of a toy add to it.</summary>
public sealed class ToyBuilder(MyColor[] colors, RandomSource random)
{
    readonly List<ToyCore> cores = [];
    readonly List<ToyPlate> plates = [];
    readonly List<ToyScrew> screws = [];
    readonly List<MyColor> bag = [];

    public RandomSource Random => random;

    /// <summary>The place of the part to which all that is added now belongs.</summary>
    public Matrix4x4 Part { get; set; } = Matrix4x4.Identity;

    public void Add(ToyCore core) => cores.Add(core);

    public Toy Finish() => new(cores, plates, screws);

    /// <summary>Covers a flat face: rows of plates, each cut into columns, with seams that shift from row to row and from shell to shell.</summary>
    /// <param name="spread">How far outer shells reach over the border; 1 closes them at a right-angled edge.</param>
    public void Cover(FlatFace face, Skin skin, float spread = 1)
    {
        const float Narrowest = 0.13f, Smallest = 0.012f;
        var ground = face.Corners;
        for (int shell = 0; shell < skin.Shells; shell++)
        {
            var area = Reach(face.Corners, shell, spread);
            var (min, max) = Polygon.Extent(area);
            if (Math.Min(max.X - min.X, max.Y - min.Y) < Narrowest) return;
            float goal = skin.Size * (1 + 0.35f * shell);
            int rows = Math.Max(1, (int)MathF.Round((max.Y - min.Y) / goal));
            for (int row = 0; row < rows; row++)
            {
                var strip = Share(area, Vector2.UnitY, min.Y, max.Y, row, rows);
                if (strip.Length < 3) continue;
                var (left, right) = Polygon.Extent(strip);
                int columns = Math.Max(1, (int)MathF.Round((right.X - left.X) / goal + ((row + shell) % 2 == 0 ? -0.25f : 0.25f)));
                for (int column = 0; column < columns; column++)
                {
                    var plate = Share(strip, Vector2.UnitX, left.X, right.X, column, columns);
                    if (plate.Length < 3 || Polygon.Area(plate) < Smallest || shell > 0 && random.Value < skin.Gaps) continue;
                    int tint = row + shell + (skin.Striped ? 0 : column);
                    Lay(Polygon.Inset(plate, PlateShape.Seam / 2), face, skin.Tints[tint % skin.Tints.Length], shell, ground: ground);
                }
            }
            ground = area;
        }
    }

    /// <summary>Puts a single plate over the others of a face.</summary>
    public void Add(Detail detail, Face face) =>
        Lay(detail.Corners, face, detail.Tint, detail.Shell, detail.Screws, detail.Spots, detail.Color, detail.Corner,
            face is FlatFace flat ? Reach(flat.Corners, detail.Shell - 1, 1) : null);

    /// <summary>Adds a plate with its screws.</summary>
    public void Lay(Vector2[] corners, Face face, Tint tint, int shell, int screws = -1, Vector2[]? spots = null,
        MyColor? color = null, float corner = PlateShape.Corner, Vector2[]? ground = null)
    {
        var shape = new PlateShape(corners, face, shell, corner, ground);
        var place = shape.Place * Part;
        foreach (var spot in spots is { Length: > 0 } ? spots : Spots(corners, screws))
        {
            var seat = shape.OnTop(spot) * Part;
            var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.4f * (this.screws.Count % 5));
            var stand = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
            this.screws.Add(new(seat.Translation, Quaternion.CreateFromRotationMatrix(seat) * stand * turn, color ?? NextColor(tint), plates.Count));
        }
        plates.Add(new(shape, place.Translation, Quaternion.CreateFromRotationMatrix(place), tint, shell));
    }

    /// <summary>One screw in the middle of a small plate, two on a diagonal of a larger one, else one in each corner.</summary>
    Vector2[] Spots(Vector2[] corners, int count)
    {
        const float FromEdge = 0.095f;
        float area = Polygon.Area(corners);
        var middle = Polygon.Middle(corners);
        if (count < 0) count = area < 0.13f ? 1 : area < 0.4f ? 2 : 4;
        if (count < 2) return count == 0 ? [] : [middle];

        bool isRound = corners.Length > 8;
        var spots = isRound
            ? Polygon.Round(MathF.Sqrt(area / MathF.PI) - FromEdge, 4, middle, MathF.PI / 4)
            : Polygon.Inset(corners, Math.Min(FromEdge, 0.42f * MathF.Sqrt(area)));
        if (count > 2) return spots;
        int half = spots.Length / 2;
        int first = spots.Length == 4 ? random.Range(0, 1)
            : Enumerable.Range(0, spots.Length).MaxBy(i => Vector2.Distance(spots[i], spots[(i + half) % spots.Length]));
        return [spots[first], spots[(first + half) % spots.Length]];
    }

    /// <summary>Mixes the colours evenly, and lets no screw drown in its plate.</summary>
    MyColor NextColor(Tint plate)
    {
        int at = bag.Count < colors.Length ? -1 : Find();
        if (at < 0)
        {
            var more = colors.Concat(colors).Concat(colors).ToArray();
            random.Shuffle(more);
            bag.InsertRange(0, more);
            at = Math.Max(0, Find());
        }
        var next = bag[at];
        bag.RemoveAt(at);
        return next;

        int Find() => bag.FindLastIndex(color => Tints.Contrast(plate, color) > 0.55f);
    }

    /// <summary>How far a shell reaches over a face: each a little further, so that the shells of two faces meet at their edge.</summary>
    static Vector2[] Reach(Vector2[] corners, int shell, float spread) =>
        Polygon.Inset(Polygon.WithoutShortSides(corners), -(shell * PlateShape.Step + 0.016f) * spread);

    static Vector2[] Share(Vector2[] area, Vector2 along, float from, float to, int number, int count) => count == 1 ? area
        : Polygon.WithoutShortSides(Polygon.Slice(area, along, from + (to - from) * number / count, from + (to - from) * (number + 1) / count));
}
