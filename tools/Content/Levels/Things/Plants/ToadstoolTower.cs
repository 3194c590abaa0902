using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ToadstoolTower
{
    /// <summary>A toadstool with a second storey growing out of its cap.</summary>
    [Level(216, "toadstool tower", Scale = 1.2f, Shells = 2)]
    public static Thing Variant() => new(
    [
        .. Grounds.Lawn(1.1f),
        .. Toadstool.Stem.Varied(Pictures.Moon(Honey, 0.2f), (Teal, Tomato)).Lined(Peach, Mint),
        Smooth(new(1, 0), new(0.88f, 0.24f), new(0.46f, 0.46f)).At(0, 0.98f, 0).Paint(Teal).Cover(new(1, 6, Teal)).Lined(Butter, Rose)
            .PrintAround(6, 0.22f, [Dot(White, 0, 0, 0.12f)]),
        Props.Tub(Cream, 0.4f, 0.62f, 0.36f, 4).At(0, 1.45f, 0)
            .PrintAround(4, 0.34f, [Shape(Honey, Outlines.Door(0.22f, 0.3f)), .. Pictures.Bars(Cocoa, 0.12f)]),
        Smooth(new(0.7f, 0), new(0.6f, 0.3f), new(0.3f, 0.62f), new(0, 0.72f)).At(0, 2.08f, 0).Paint(Honey).Cover(new(1, 5, Honey))
            .Tip(Honey, 0.3f)
            .Lined(Butter, Rose).PrintAround(5, 0.22f, [Dot(White, 0, 0, 0.11f)]),
        Rod(0.06f, new(0.3f, 2.05f, -0.1f), new(0.86f, 2.02f, -0.2f), new(0.92f, 2.5f, -0.2f)).Paint(Slate), Tube(0.14f, 0.14f, 0.01f)
            .At(0.92f, 2.52f, -0.2f).Paint(Tomato),
    ]);
}
