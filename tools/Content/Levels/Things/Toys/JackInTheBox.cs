using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class JackInTheBox
{
    /// <summary>A jack-in-the-box whose lid has just flown open.</summary>
    [Level(221, "jack-in-the-box")]
    public static Thing Variant() => new(
    [
        .. Gift.Box.Varied(Pictures.Notes(Navy, 0.3f), (Lilac, Teal), (Butter, Coral)).Lined(Butter, Rose),
        Cuboid(1.2f, 0.02f, 1.2f).At(0, 1.04f, 0).Paint(Navy),
        Props.Board(Coral, 1.36f, 1.1f).At(0, 1.02f, -0.86f).Turn(-22, 0)
            .Each(Flanks, (lid, side) => lid.Print(side, 0, 0, Pictures.Star(Butter, 0.3f))),
        Rod(0.05f, [.. Enumerable.Range(0, 17)
            .Select(i => new Vector3(0.24f * MathF.Sin(1.57f * i), 1.08f + 0.04f * i, 0.24f * MathF.Cos(1.57f * i)))])
            .Paint(Stone),
        .. Ring(9, angle => Ball(0.17f, 0.5f).Around(angle, 0.42f, 1.66f).Paint(White)), Puck(0.4f, 0.14f).At(0, 1.7f, 0).Paint(White),
        Bodies.Head(Peach, Cream, 1, [.. Faces.Laughing(0.22f, 0.085f), Dot(Tomato, 0, 0, 0.07f)]).At(0, 1.86f, 0),
        Dome(0.5f, 0.3f).Squash(1.1f, 1, 0.96f).At(0, 2.54f, 0).Paint(Butter),
        .. Pair(side => Bent(0.17f, 0.04f, new(side * 0.3f, 2.74f, -0.06f), new(side * 0.6f, 3.08f, -0.06f),
            new(side * 0.96f, 2.9f, -0.06f))
            .Paint(side > 0 ? Plum : Tomato)),
        .. Pair(side => Ball(0.1f).At(side * 1, 2.74f, -0.06f).Paint(Butter)),
    ]);
}
