using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Lollies
{
    /// <summary>Ice lollies in a bowl of ice: a rocket in three flavours, and one dipped in chocolate.</summary>
    [Level(224, "ice lollies", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Rocket.Lean(12).Move(-0.5f, 0.36f, -0.1f),
        .. Dipped.Lean(-12).Move(0.5f, 0.36f, 0.1f),
        Tube(0.74f, 0.52f, 0.92f).Squash(1.3f, 1, 0.9f).At(0, 0, 0).Paint(Mint).Cover(new(1, 6, Mint)).Lined(White, Sky)
            .PrintAround(6, 0.26f, Pictures.Star(White, 0.14f)).Flaps(Azure, 0.28f, Outlines.Egg(0.44f, 0.28f), 90, 270),
        Puck(1.02f, 0.14f).Squash(1.3f, 1, 0.9f).At(0, 0.485f, 0).Paint(White),
        .. Ring(9, angle => Cuboid(0.24f, 0.24f, 0.24f).Turn(30, 25).Around(angle + 12, 0.76f, 0.54f)
            .Paint(angle % 80 == 0 ? White : Glass)),
    ]);

    static Block Stick => Slab(0.12f, Outlines.Rounded(0.28f, 0.8f, 0.13f)).At(0, 0.4f, 0).Paint(Sand);

    static Block[] Rocket =>
    [
        Stick,
        Smooth(new(0.46f, 0), new(0.54f, 0.24f), new(0.54f, 0.9f), new(0.42f, 1.36f), new(0.24f, 1.66f), new(0, 1.82f))
            .At(0, 0.56f, 0).Paint(White).Cover(new(2, 4, Azure, White) { Heights = [1.5f, 1] }).Tip(Tomato, 0.5f).Lined(Cream, Mint)
            .Face(Side, 0, 0.5f, Faces.Happy(0.17f, 0.078f)),
    ];

    static Block[] Dipped =>
    [
        Stick,
        Smooth(new(0.5f, 0), new(0.6f, 0.24f), new(0.62f, 0.8f), new(0.52f, 1.2f), new(0.3f, 1.46f), new(0, 1.58f))
            .Squash(1, 1, 0.76f).At(0, 0.56f, 0).Paint(Cream).Cover(new(2, 4, Rose, Cocoa) { Heights = [1.3f, 1] }).Tip(Cocoa, 0.4f)
            .Lined(Cream, Mint).Face(Side, 0, 0.46f, Faces.Winking(0.17f, 0.078f))
            .PrintAround(8, 0.76f, [.. Pictures.Drips(Cocoa).At(0, 0, 1.5f)])
            .PrintAround(5, 1.1f, Pictures.Strewn(6, 0.18f, White, Azure, Butter)),
    ];
}
