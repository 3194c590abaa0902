using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Shapes.Solid;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Content.Levels.Things;

static class Animals
{
    /// <summary>It swims to the right, over its reef.</summary>
    public static Thing Fish() => new(
        Turned(new(0.13f, 0), new(0.2f, 0.14f), new(0.44f, 0.5f), new(0.58f, 0.86f), new(0.56f, 1.16f), new(0.4f, 1.44f), new(0.2f, 1.58f), new(0, 1.62f))
            .Along(Axis.Right).Squash(0.72f, 1, 1).At(-0.74f, 1, 0).Cover(new(3, 4, Coral, White) { IsStriped = true }, 0).Hat(Coral, 0.3f)
            .Disc(0, White, 0, 1.3f, 0.14f, angle: 100).Disc(0, White, 0, 1.3f, 0.14f, angle: -100)
            .Add(0, Butter, Petal(0.84f), angle: 72).Add(0, Butter, Petal(0.84f), angle: -72),
        Fin(-0.72f, 1.02f, new(0.06f, 0.02f), new(-0.3f, 0.5f), new(-0.5f, 0.44f), new(-0.42f, 0.02f)),
        Fin(-0.72f, 0.98f, new(0.06f, -0.02f), new(-0.42f, -0.02f), new(-0.5f, -0.44f), new(-0.3f, -0.5f)),
        Fin(0.16f, 1.46f, new(-0.36f, 0), new(0.3f, 0), new(0.12f, 0.3f), new(-0.3f, 0.4f)),
        Turned(new(0.56f, 0), new(0.6f, 0.05f), new(0.5f, 0.12f)).At(0.05f, 0, 0).Paint(Sand),
        Weed(-0.3f, -0.1f, 0.7f, 12), Weed(-0.16f, 0.2f, 0.4f, -10), Weed(0.42f, -0.12f, 0.36f, -14),
        Ball(0.13f).At(0.2f, 0.04f, 0.2f).Paint(Rose), Ball(0.09f).At(0.36f, 0.05f, 0.16f).Paint(Lilac));

    static Vector2[] Petal(float at) => [.. Polygon.Round(1, 12).Select(point => new Vector2(0.11f * point.X, at + 0.19f * point.Y))];

    static Block Fin(float x, float y, params Vector2[] outline) => Pulled(0.12f, outline).At(x, y, 0).Paint(Butter).Cover(new(1, 1, Butter), Front, Back);

    static Block Weed(float x, float z, float height, float lean) =>
        Turned(new(0.03f, 0), new(0.06f, 0.3f * height), new(0.035f, 0.7f * height), new(0.01f, height)).At(x, 0.06f, z).Turn(0, lean).Paint(Leaf);

    public static Thing Cat() => new(
        Turned(new(0.62f, 0), new(0.7f, 0.07f), new(0.6f, 0.14f)).At(0, -0.13f, 0).Paint(Lilac),
        Turned(new(0.43f, 0), new(0.5f, 0.18f), new(0.46f, 0.44f), new(0.32f, 0.74f)).Squash(1, 1, 0.95f).At(0, 0, 0).Cover(new(2, 5, White, Butter, Peach, Peach, Butter) { IsStraight = true, IsPillared = true }, 0)
            .Panel(0, Coral, -0.15f, 0.2f, 0.15f, 0.46f, angle: 80).Panel(0, Coral, -0.15f, 0.2f, 0.15f, 0.46f, angle: -100).Panel(0, Coral, -0.15f, 0.2f, 0.15f, 0.46f, angle: 180),
        Ball(0.54f, 0.82f).Squash(1.12f, 1, 0.94f).At(0, 0.62f, 0.06f).Cover(new(2, 5, Peach) { IsStraight = true }, 0).Hat(Butter, 0.34f).Panel(0, Butter, -0.16f, 0.64f, 0.16f, 0.9f, angle: 180)
            .Disc(0, White, 0, 0.9f, 0.13f, angle: 22).Disc(0, White, 0, 0.9f, 0.13f, angle: -22).Disc(0, Rose, 0, 0.75f, 0.075f),
        Ear(-1), Ear(1),
        Ball(0.13f, 0.8f).At(-0.17f, 0, 0.5f).Paint(White), Ball(0.13f, 0.8f).At(0.17f, 0, 0.5f).Paint(White),
        Turned(new(0.1f, 0), new(0.12f, 0.5f), new(0.1f, 0.74f), new(0, 0.84f)).At(0.36f, 0.1f, -0.28f).Turn(-20, -42).Paint(Peach)
            .Cover(new(2, 3, Peach, Butter) { IsStriped = true }, 0).Hat(White, 0.16f))
    {
        Decorations = [new() { parts = [Wing(-1), Wing(1), Ball(0.05f).At(0, 0.56f, 0.5f)], tints = [Azure, Coral, Mint] }],
    };

    static Block Ear(int side) => Pulled(0.15f, new(-0.22f, -0.1f), new(0.22f, -0.1f), new(side * 0.08f, 0.4f)).At(side * 0.36f, 1.42f, 0.02f).Turn(0, -side * 16)
        .Paint(Peach).Cover(new(1, 1, Rose), Front).Cover(new(1, 1, Peach), Back);

    /// <summary>Half of its bow.</summary>
    static Block Wing(int side) => Pulled(0.06f, new(0, -0.03f), new(side * 0.18f, -0.1f), new(side * 0.18f, 0.1f), new(0, 0.03f)).At(0, 0.61f, 0.52f);
}
