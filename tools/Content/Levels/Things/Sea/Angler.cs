using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Angler
{
    /// <summary>An anglerfish that is all mouth, with a lantern in front of it.</summary>
    [Level(202, "anglerfish", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Navy, 0.66f), Dome(0.44f, 0.34f).Paint(Slate),
        Ball(0.13f).At(-0.36f, -0.04f, 0.4f).Paint(Rose), Ball(0.09f).At(-0.52f, -0.03f, 0.26f).Paint(Mint),
        Ball(0.11f).At(0.42f, -0.04f, 0.34f).Paint(Honey),
        .. Hunter.Move(0, 0.24f, 0).Swivel(64),
    ]);

    static Block[] Hunter =>
    [
        Revolved(new(0.42f, 0), new(0.72f, 0.14f), new(0.88f, 0.36f), new(0.92f, 0.62f)).Squash(1.1f, 1, 1).At(0, 0, 0.1f).Paint(Coral)
            .Cover(new(2, 5, Lilac, Coral) { Heights = [1.5f, 1] }).Lined(Mint, Butter).Shallow(),
        Tube(0.72f, 0.4f).At(0, 0.6f, 0).Paint(Ink),
        .. Enumerable.Range(-3, 7).Select(i => Tube(0.11f, i % 2 == 0 ? 0.34f : 0.24f, 0.01f)
            .Around(22 * i, 0.82f, 0.6f).Move(0, 0, 0.1f).Paint(White)),
        Smooth(new(0.82f, 0), new(0.8f, 0.34f), new(0.6f, 0.7f), new(0.32f, 0.88f), new(0, 0.92f)).Squash(1.1f, 1, 1).At(0, 0.98f, 0)
            .Paint(Plum).Cover(new(1, 4, Plum)).Tip(Plum, 0.36f).Lined(Sky, Rose)
            .Face(Side, 0, 0.32f, [.. Mirrored(Dot(White, 0.24f, 0, 0.19f), Stroke(Ink, 0.03f, new(0.1f, 0.17f), new(0.4f, 0.25f))),
                .. Faces.Eyes(0.22f, 0.11f)])
            .Flaps(Teal, 0.26f, Outlines.Egg(0.44f, 0.3f), 95, 265).Hides(Side, 0, 0.34f, Pictures.Minnow(Honey, 0.24f), 180),
        Tube(0.66f, 0.44f).Along(Axis.Front).At(0, 0.86f, -1f).Paint(Lilac).Cover(new(1, 6, Teal)).Thin(),
        Smooth(new(0.16f, 0), new(0.4f, 0.3f), new(0.58f, 0.72f)).Along(Axis.Front).At(0, 0.86f, -1.72f).Paint(Plum)
            .Cover(new(1, 4, Plum)).Lined(Sky, Rose),
        Cuboid(1.06f, 0.46f, 0.3f).At(0, 0.98f, -0.53f).Paint(Plum), Puck(0.25f, 0.06f).Along(Axis.Front).At(0, 0.86f, -1.79f).Paint(Teal),
        .. Fish.Tail.Varied([], (Butter, Teal)).Sized(1.3f).Move(-0.74f, -0.44f, 0).Swivel(-90),
        Rod(0.045f, new(0, 1.86f, 0), new(0.1f, 2.36f, 0.3f), new(0.3f, 2.44f, 1), new(0.4f, 2.1f, 1.5f)).Paint(Plum),
        Smooth(new(0.14f, 0), new(0.32f, 0.22f), new(0.28f, 0.46f), new(0.1f, 0.6f)).At(0.41f, 1.52f, 1.52f).Paint(Honey)
            .Cover(new(1, 3, Butter)).Thin(),
        Puck(0.17f, 0.06f).At(0.41f, 2.09f, 1.52f).Paint(Plum),
    ];
}
