using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Pictures;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Birds
{
    /// <summary>On its branch.</summary>
    public static Thing Owl() => new(
    [
        .. Owl(Toffee, Cream, Cocoa, [.. Eye(-0.2f, 0, 0.105f), .. Eye(0.2f, 0, 0.105f)]),
        .. Pair(side => Smooth(new(0.15f, 0), new(0.12f, 0.2f), new(0, 0.44f))
            .Squash(1, 1, 0.6f).At(side * 0.44f, 1.34f, -0.08f).Turn(0, -side * 32).Paint(Cocoa)),
        Bent(0.11f, 0.07f, new(-0.86f, -0.14f, 0.1f), new(-0.2f, -0.08f, 0.14f), new(0.5f, -0.08f, 0.14f), new(0.95f, 0.08f, 0.1f))
            .Paint(Cocoa),
        Foliage(0.9f, 0.08f, 0.1f, -10), Foliage(0.9f, 0.04f, 0.12f, -80), Foliage(-0.8f, -0.08f, 0.12f, 36),
    ]);

    /// <summary>It has fallen asleep on its books.</summary>
    public static Thing WiseOwl() => new(
    [
        .. Owl(Plum, White, Lilac, [Bow(Ink, -0.2f, 0.06f, 0.11f, 0.02f), Bow(Ink, 0.2f, 0.06f, 0.11f, 0.02f)]),
        Tube(0.3f, 0.24f).At(0, 1.48f, 0).Paint(Navy),
        Cuboid(0.86f, 0.05f, 0.86f).At(0, 1.72f, 0).Turn(0, 0, 20).Paint(Navy).Cover(new(2, 2, Navy), Top),
        Bent(0.02f, 0.05f, new(0.56f, 1.74f, 0.24f), new(0.6f, 1.5f, 0.26f)).Paint(Butter),
        Book(-0.27f, Coral, 8), Book(-0.55f, Teal, -10),
    ]);

    static IEnumerable<Block> Owl(Tint coat, Tint belly, Tint wings, MarkRecipe[] eyes) =>
    [
        Smooth(new(0.36f, 0), new(0.58f, 0.24f), new(0.63f, 0.5f), new(0.61f, 0.72f)).Squash(1, 1, 0.9f).At(0, 0, 0)
            .Cover(new(1, 4, coat) { Inside = [Butter, Peach] }, 0)
            .Print(0, 0, 0.42f,
            [
                Oval(belly, 0, 0, 0.32f, 0.27f),
                .. new Vector2[] { new(-0.16f, 0.12f), new(0, 0.12f), new(0.16f, 0.12f), new(-0.08f, -0.02f), new(0.08f, -0.02f) }
                    .Select(place => Bow(coat, place.X, place.Y, 0.05f)),
            ], takesScrews: true),
        Smooth(new(0.6f, 0), new(0.64f, 0.26f), new(0.55f, 0.56f), new(0.3f, 0.76f), new(0, 0.8f)).Squash(1.04f, 1, 0.9f).At(0, 0.75f, 0)
            .Cover(new(1, 3, coat) { Inside = [Butter, Peach] }, 0).Hat(coat, 0.3f)
            .Print(0, 0, 0.29f,
            [
                Dot(White, -0.21f, 0, 0.21f), Dot(White, 0.21f, 0, 0.21f), .. eyes,
                Shape(Honey, 3, new(-0.075f, -0.09f), new(0, -0.25f), new(0.075f, -0.09f), new(0, -0.04f)),
            ]),
        .. Pair(side => Smooth(new(0, 0), new(0.2f, 0.2f), new(0.25f, 0.42f), new(0.15f, 0.62f), new(0, 0.68f))
            .Squash(0.36f, 1, 1).At(side * 0.94f, 0.12f, 0).Turn(0, side * 26).Paint(wings)),
        .. from side in new[] { -1, 1 } from toe in new[] { -0.08f, 0, 0.08f }
           select Bent(0.045f, 0.04f, new(side * 0.2f + 0.6f * toe, 0.05f, 0.26f), new(side * 0.2f + toe, 0.01f, 0.44f)).Paint(Honey),
    ];

    static Block Book(float y, Tint cover, float angle) => Cuboid(1.3f, 0.26f, 0.96f).At(0, y, 0).Turn(0, 0, angle).Paint(Cream)
        .Cover(new(1, 2, cover), Front, Back).Cover(new(1, 1, White), Left, Right)
        .Print(Front, 0, 0, new[] { -0.56f, 0.56f }.Select(x => Stroke(Butter, 0.02f, 0, new(x, -0.2f), new(x, 0.2f))));

    static Block Foliage(float x, float y, float z, float lean) =>
        Smooth(new(0.02f, 0), new(0.1f, 0.12f), new(0.08f, 0.24f), new(0, 0.36f)).Squash(1, 1, 0.3f).At(x, y, z).Turn(0, lean).Paint(Leaf);
}
