using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Owl
{
    /// <summary>An owl on its branch.</summary>
    [Level(14, "owl", Scale = 1.1f)]
    public static Thing Plain() => new([.. Bird, .. Branch]);

    public static Block[] Bird =>
    [
        Smooth(new(0.38f, 0), new(0.58f, 0.24f), new(0.63f, 0.5f), new(0.61f, 0.73f)).Squash(1, 1, 0.9f).At(0, 0, 0)
            .Paint(Toffee).Cover(new(1, 5, Toffee) { Inside = [Butter] })
            .Print(Side, 0, 0.42f, [Oval(Cream, 0, 0, 0.32f, 0.29f), .. Pictures.Scales(Toffee, 3, 0.06f)
                .At(0, 0.08f), .. Pictures.Scales(Toffee, 2, 0.06f).At(0, -0.06f)])
            .Each([75, 285], (body, side) => body.Flap(Side, Cocoa, 0, 0.42f, Outlines.Egg(0.38f, 0.6f), side)
                .Showing(Pictures.Scales(Toffee, 2, 0.05f).At(0, -0.14f)))
            .Hides(Side, 0, 0.42f, Pictures.Moon(Butter, 0.2f)),
        Smooth(new(0.6f, 0), new(0.64f, 0.26f), new(0.55f, 0.56f), new(0.3f, 0.76f), new(0, 0.8f)).Squash(1.04f, 1, 0.9f).At(0, 0.75f, 0)
            .Paint(Toffee).Cover(new(1, 3, Toffee) { Inside = [Butter] }).Tip(Toffee, 0.3f)
            .Face(Side, 0, 0.29f, [.. Mirrored(Dot(White, 0.21f, 0, 0.21f)), .. Faces.Eyes(0.2f, 0.115f), .. Faces.Beak(Honey, 0.08f)
                .At(0, -0.1f)]),
        .. Pair(side => Trimmings.Blade(Cocoa, 0.46f, 0.28f, 0.6f).At(side * 0.44f, 1.3f, -0.1f).Turn(0, -side * 32)),
        .. new[] { -24, 0, 24 }.Select(angle => Trimmings.Blade(Cocoa, 0.5f, 0.22f).At(0, 0.04f, -0.3f).Turn(-100, 0, angle)),
        .. from side in new[] { -1, 1 }
           from toe in new[] { -0.08f, 0, 0.08f }
           select Bent(0.045f, 0.04f, new(side * 0.2f + 0.6f * toe, 0, 0.26f), new(side * 0.2f + toe, -0.05f, 0.42f)).Paint(Honey),
    ];

    public static Block[] Branch =>
    [
        Bent(0.11f, 0.07f, new(-0.86f, -0.18f, 0.1f), new(-0.2f, -0.11f, 0.14f), new(0.5f, -0.11f, 0.14f), new(0.95f, 0.02f, 0.1f))
            .Paint(Cocoa),
        .. new[] { -15, -80 }.Select(lean => Trimmings.Blade(Leaf, 0.36f, 0.2f).At(0.93f, 0.02f, 0.1f).Turn(0, lean)),
        Trimmings.Blade(Leaf, 0.36f, 0.2f).At(-0.82f, -0.14f, 0.12f).Turn(0, 40),
    ];
}
