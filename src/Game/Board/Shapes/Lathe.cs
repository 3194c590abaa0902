namespace Velkora.Game.Board.Shapes;

/// <summary>
/// An outline turned round an axis: towers, wheels, domes, balls. Its ends are cap and base; one that closes in a point
/// gets a round plate that bends over it.
/// </summary>
public sealed class Lathe : Part
{
    public const int Side = 0;

    /// <summary>From the foot up: x is the radius, y the height.</summary>
    public Vector2[] Outline = [];

    public Vector3 Squash = Vector3.One;

    /// <summary>How far the plate over a pointed end reaches down.</summary>
    public float Pole = 0.24f;

    /// <summary>Plates in a row around it; 0 leaves that to their size.</summary>
    public int Columns;

    public Lathe() => Axis = Axis.Up;

    public override void Build(ToyBuilder toy)
    {
        toy.Part = Matrix4x4.CreateRotationX(MathF.PI / 2) * Place();
        var profile = new Profile(Outline, Squash);
        toy.Add(CoreShape.Turned(profile, Math.Min(2 * Outline.Length - 2, 10), Core, toy.Part));
        float from = 0, to = profile.Length;
        if (CoverEnd(toy, profile, top: false)) from += Pole;
        if (CoverEnd(toy, profile, top: true)) to -= Pole;
        if (SkinOf(Side) is { } skin)
            for (int shell = 0; shell < skin.Shells; shell++) CoverSide(toy, profile, skin, shell, from, to);
        foreach (var detail in Details)
            toy.Add(detail, new BandFace(profile, Polygon.Middle(detail.Corners).Y, detail.Angle * MathF.PI / 180));
    }

    /// <summary>Returns true for an end that closes in a point, covered or not.</summary>
    bool CoverEnd(ToyBuilder toy, Profile profile, bool top)
    {
        const float Point = 0.02f;
        var end = top ? profile.Top : profile.Foot;
        var skin = SkinOf(top ? Cap : Base);
        if (end.X < Point)
        {
            for (int shell = 0; shell < skin?.Shells; shell++)
                toy.Lay(Polygon.Round(Pole - PlateShape.Seam / 2, 16), new PoleFace(profile, top), skin.Tints[shell % skin.Tints.Length], shell, screws: 1);
            return true;
        }
        if (skin == null) return false;
        var face = profile.End(top);
        if (end.X < 0.42f) toy.Lay(Polygon.Round(end.X - 0.004f, 20), face, skin.Tints[0], 0, screws: end.X < 0.22f ? 1 : 2);
        else toy.Cover(face, skin, 0.6f);
        return false;
    }

    void CoverSide(ToyBuilder toy, Profile profile, Skin skin, int shell, float from, float to)
    {
        float goal = skin.Size * (1 + 0.35f * shell);
        int rows = Math.Max(1, (int)MathF.Round((to - from) / goal));
        for (int row = 0; row < rows; row++)
        {
            float height = (to - from) / rows, middle = from + (row + 0.5f) * height;
            float around = MathF.Tau * profile.Point(middle).X;
            int columns = Columns > 0 ? Columns : Math.Max(3, (int)MathF.Round(around * Math.Max(Squash.X, Squash.Z) / goal));
            for (int column = 0; column < columns; column++)
            {
                if (shell > 0 && toy.Random.Value < skin.Gaps) continue;
                var plate = Polygon.Rectangle(around / columns - PlateShape.Seam, height - PlateShape.Seam, new(0, middle));
                float turn = (column + (row + shell) % 2 / 2f) * MathF.Tau / columns;
                int tint = row + shell + (skin.Striped ? 0 : column);
                toy.Lay(plate, new BandFace(profile, middle, turn), skin.Tints[tint % skin.Tints.Length], shell);
            }
        }
    }
}
