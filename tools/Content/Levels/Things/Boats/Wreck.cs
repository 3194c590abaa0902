using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Wreck
{
    /// <summary>It lies on the bottom of the sea with a torn sail, beside its treasure.</summary>
    [Level(135, "wreck", Scale = 1.3f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.24f).Squash(1.4f, 1, 1).Move(0, 0, 0.2f), Ball(0.4f, 0.8f).At(0.5f, -0.1f, -0.2f).Paint(Slate),
        .. Ship.Lean(18).Move(0, 0.34f, -0.2f),
        Props.Box(Tomato, 0.66f, 0.42f, 0.54f).At(1.1f, 0, 0.76f)
            .Print(Front, 0, 0, [.. Mirrored(Bar(Butter, 0.2f, 0, 0.07f, 0.5f)), Dot(Butter, 0, 0.08f, 0.08f)]),
        .. Pair(side => Ball(0.17f, 0.7f).At(1.1f + side * 0.14f, 0.38f, 0.8f).Paint(Butter)),
        Cuboid(0.76f, 0.44f, 0.08f).At(1.1f, 0.42f, 0.42f).Turn(-16, 0).Paint(Tomato),
        .. new[] { -12, 8, 26 }.Select((lean, i) => Trimmings.Blade(i == 1 ? Leaf : Pine, 1.2f - 0.2f * i, 0.2f).At(-1.46f, -0.02f, 0.4f)
            .Turn(0, lean)),
        Ball(0.15f).At(-0.6f, -0.04f, 1).Paint(Coral), Ball(0.1f).At(-0.36f, -0.03f, 1.1f).Paint(Rose),
    ]);

    static Block[] Ship =>
    [
        .. Galleon.Hull.Varied(Pictures.Minnow(Honey, 0.22f), (Cocoa, Slate), (Toffee, Teal), (Tomato, Pine), (Butter, Mint)),
        Rod(0.05f, new(0, 0.6f, 0), new(0, 2.3f, 0)).Paint(Cocoa), Rod(0.04f, new(-0.7f, 2.06f, 0.06f), new(0.7f, 2.06f, 0.06f))
            .Paint(Cocoa),
        .. new[] { 0.7f, 1.04f, 0.56f }.Select((length, i) => Tails.Fin(Cream, new(-0.2f, 0), new(-0.2f, 0.26f - length),
            new(0.06f, -length), new(0.2f, 0.3f - length), new(0.2f, 0))
            .At(0.42f * (i - 1), 2.02f, 0.18f - 0.02f * i)),
        Bent(0.06f, 0.05f, new(0.66f, 0.6f, 0), new(0.7f, 1, 0)).Paint(Cocoa), Rod(0.05f, new(0.72f, 1.02f, 0), new(1.3f, 0.8f, 0))
            .Paint(Cocoa),
    ];
}
