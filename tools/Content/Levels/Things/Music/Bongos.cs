using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Bongos
{
    /// <summary>A large and a small bongo, with a mallet.</summary>
    [Level(227, "bongos", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Bongo(Coral, 0.72f, 1.5f, Faces.Laughing(0.17f, 0.075f))
        .Move(-0.86f, 0, 0), .. Bongo(Teal, 0.6f, 1.16f, Faces.Asleep(0.15f, 0.07f)).Move(0.8f, 0, 0),
        Cuboid(0.9f, 0.1f, 0.3f).At(0, 0, 0).Paint(Cocoa),
        Rod(0.04f, new(0.6f, 1.38f, 0), new(1.04f, 1.86f, 0)).Paint(Sand), Ball(0.2f).At(1.12f, 1.76f, 0).Paint(Butter)
            .PrintAround(6, 0.2f, [Dot(Tomato, 0, 0, 0.04f)]),
    ]);

    static Block[] Bongo(Tint tint, float radius, float height, MarkRecipe[] face) =>
    [
        Puck(0.8f * radius, 0.1f).Paint(Cocoa),
        Smooth(new(0.68f * radius, 0), new(0.94f * radius, 0.5f * height), new(radius, height - 0.1f)).At(0, 0.11f, 0).Paint(tint)
            .Cover(new(2, 4, Butter, tint) { Heights = [1, 1.8f] }).Lined(Cream, Lilac).Face(Side, 0, 0.62f * height, face)
            .PrintAround(12, 0.16f * height, [Shape(tint, new(-0.1f, -0.08f), new(0.1f, -0.08f), new(0, 0.1f))])
            .Flaps(White, 0.62f * height, Outlines.Egg(0.38f, 0.28f), 180).Hides(Side, 0, 0.6f * height, Pictures.Sun(0.22f), 180),
        Puck(radius + 0.1f, 0.14f).At(0, height + 0.02f, 0).Paint(Stone).Disc(Cap, Cream, 0, 0, radius - 0.04f),
    ];
}
