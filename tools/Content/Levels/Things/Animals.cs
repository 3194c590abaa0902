using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Pictures;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Animals
{
    /// <summary>It swims to the right, over its reef.</summary>
    public static Thing Fish() => new(
        Turned(
                new(0.13f, 0), new(0.2f, 0.14f), new(0.44f, 0.5f), new(0.58f, 0.86f),
                new(0.56f, 1.16f), new(0.4f, 1.44f), new(0.2f, 1.58f), new(0, 1.62f))
            .Along(Axis.Right).Squash(0.72f, 1, 1).At(-0.74f, 1, 0)
            .Cover(new(3, 4, Coral, White) { IsStriped = true, Heights = [1.2f, 0.8f, 1.3f] }, 0).Hat(Coral, 0.3f)
            .Print(0, 0, 1.2f, FishEye, angle: 90).Print(0, 0, 1.2f, FishEye, angle: -90)
            .Add(0, Butter, Petal(0.74f), angle: 66).Add(0, Butter, Petal(0.74f), angle: -66),
        Fin(-0.72f, 1.02f, new(0.06f, 0.02f), new(-0.3f, 0.5f), new(-0.5f, 0.44f), new(-0.42f, 0.02f)),
        Fin(-0.72f, 0.98f, new(0.06f, -0.02f), new(-0.42f, -0.02f), new(-0.5f, -0.44f), new(-0.3f, -0.5f)),
        Fin(0.16f, 1.46f, new(-0.36f, 0), new(0.3f, 0), new(0.12f, 0.3f), new(-0.3f, 0.4f)),
        Turned(new(0.56f, 0), new(0.6f, 0.05f), new(0.5f, 0.12f)).At(0.05f, 0, 0).Paint(Sand),
        Weed(-0.3f, -0.1f, 0.7f, 12), Weed(-0.16f, 0.2f, 0.4f, -10), Weed(0.42f, -0.12f, 0.36f, -14),
        Ball(0.13f).At(0.2f, 0.04f, 0.2f).Paint(Rose), Ball(0.09f).At(0.36f, 0.05f, 0.16f).Paint(Lilac));

    static MarkRecipe[] FishEye => [Dot(White, 0, 0, 0.16f), .. Eye(0, 0.02f, 0.095f)];

    static Vector2[] Petal(float at) => [.. Polygon.Round(1, 12).Select(point => new Vector2(0.11f * point.X, at + 0.19f * point.Y))];

    static Block Fin(float x, float y, params Vector2[] outline) =>
        Pulled(0.12f, outline).At(x, y, 0).Paint(Butter).Cover(new(1, 1, Butter), Front, Back);

    static Block Weed(float x, float z, float height, float lean) =>
        Turned(new(0.03f, 0), new(0.06f, 0.3f * height), new(0.035f, 0.7f * height), new(0.01f, height))
            .At(x, 0.06f, z).Turn(0, lean).Paint(Leaf);

    public static Thing Cat() => new(
        Turned(new(0.62f, 0), new(0.7f, 0.07f), new(0.6f, 0.14f)).At(0, -0.13f, 0).Paint(Lilac),
        Smooth(new(0.46f, 0), new(0.52f, 0.22f), new(0.46f, 0.5f), new(0.34f, 0.74f)).At(0, 0, 0)
            .Cover(new(1, 4, Peach) { Inside = [Cream, Rose] }, 0)
            .Print(0, 0, 0.3f, [Oval(White, 0, 0, 0.22f, 0.24f)], takesScrews: true)
            .Print(0, 0, 0.42f, Stripes, 90, takesScrews: true)
            .Print(0, 0, 0.42f, Stripes, 180, takesScrews: true)
            .Print(0, 0, 0.42f, Stripes, 270, takesScrews: true),
        Smooth(new(0.42f, 0), new(0.58f, 0.18f), new(0.6f, 0.42f), new(0.5f, 0.7f), new(0.26f, 0.86f), new(0, 0.9f))
            .Squash(1.12f, 1, 0.94f).At(0, 0.78f, 0.02f)
            .Cover(new(1, 3, Peach) { Inside = [Cream, Rose] }, 0).Hat(Peach, 0.26f)
            .Print(0, 0, 0.38f, CatFace).Print(0, 0, 0.68f, Stripes, takesScrews: true),
        Ear(-1), Ear(1),
        Ball(0.14f, 0.7f).At(-0.2f, 0, 0.56f).Paint(White), Ball(0.14f, 0.7f).At(0.2f, 0, 0.56f).Paint(White),
        Bent(0.08f, 0.11f, new(0.32f, 0.1f, -0.32f), new(0.74f, 0.16f, -0.4f), new(0.9f, 0.5f, -0.36f), new(1.02f, 0.8f, -0.3f))
            .Paint(Honey))
    {
        Decorations = [new() { parts = [Wing(-1), Wing(1), Ball(0.05f).At(0, 0.6f, 0.53f)], tints = [Azure, Coral, Mint] }],
    };

    static MarkRecipe[] CatFace =>
    [
        .. Eye(-0.22f, 0.02f, 0.085f), .. Eye(0.22f, 0.02f, 0.085f),
        Oval(White, 0, -0.11f, 0.15f, 0.1f), Oval(Coral, 0, -0.055f, 0.04f, 0.028f, 2),
        Bow(Ink, -0.045f, -0.085f, 0.05f, 0.011f), Bow(Ink, 0.045f, -0.085f, 0.05f, 0.011f),
        .. from side in new[] { -1, 1 } from rise in new[] { -0.04f, 0.03f }
           select Stroke(Cocoa, 0.008f, 1, new(side * 0.3f, -0.12f + rise / 2), new(side * 0.44f, -0.12f + 1.5f * rise)),
    ];

    static IEnumerable<MarkRecipe> Stripes =>
        new[] { -0.11f, 0, 0.11f }.Select(x => Stroke(Toffee, 0.024f, 0, new(x, -0.07f), new(x, 0.09f)));

    static Block Ear(int side) => Pulled(0.13f, new(-0.2f, -0.06f), new(0.2f, -0.06f), new(side * 0.04f, 0.36f))
        .At(side * 0.46f, 1.53f, -0.12f).Turn(0, -side * 28).Paint(Peach)
        .Print(Front, 0, 0, [Shape(Coral, 0, new(-0.1f, 0.06f), new(0.1f, 0.06f), new(side * 0.03f, 0.26f))]);

    /// <summary>Half of its bow.</summary>
    static Block Wing(int side) =>
        Pulled(0.06f, new(0, -0.03f), new(side * 0.18f, -0.1f), new(side * 0.18f, 0.1f), new(0, 0.03f)).At(0, 0.65f, 0.55f);
}
