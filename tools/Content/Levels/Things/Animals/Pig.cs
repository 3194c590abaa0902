using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Pig
{
    /// <summary>A piggy bank, with one coin in its slot, and a lid to the others under its tail.</summary>
    [Level(31, "pig", Scale = 1.1f, Colors = 5)]
    public static Thing Plain() => new(
    [
        Smooth(new(0.61f, 0), new(0.7f, 0.16f), new(0.73f, 0.5f), new(0.67f, 0.92f)).Along(Axis.Front).At(0, 0.88f, -0.72f).Paint(Salmon)
            .Cover(new(1, 5, Rose)).Thin().Hides(Foot, 0, 0, Pictures.Star(Honey, 0.14f))
            .Each([90, 270], (bank, side) => bank.Flap(Side, Honey, 0, 0.5f, Outlines.Egg(0.42f, 0.42f), side)
                .Showing([Dot(Butter, 0, 0, 0.15f)]))
            .Each(Polygon.Round(0.35f, 5), (bank, coin) => bank.Disc(Foot, Honey, coin.X, coin.Y, 0.2f))
            .Disc(Foot, Rose, 0, 0, 0.57f).OnTop().Hang(Foot, Salmon, 0, 0, Curl).OnTop(),
        Tube(0.71f, 0.2f).Along(Axis.Front).At(0, 0.88f, 0.2f).Paint(Rose),
        Tube(0.32f, 0.12f).Along(Axis.Right).At(-0.06f, 1.88f, -0.25f).Paint(Honey)
            .Each([Cap, Foot], (coin, side) => coin.Disc(side, Butter, 0, 0.06f, 0.22f)),
        .. Limbs,
    ]);

    public static Block[] Body =>
    [
        Smooth(new(0.34f, 0), new(0.62f, 0.26f), new(0.7f, 0.7f), new(0.64f, 1.1f)).Along(Axis.Front).At(0, 0.88f, -0.72f).Paint(Salmon)
            .Cover(new(2, 4, Rose) { IsPillared = true, Inside = [Cream] })
            .Each([90, 270], (body, side) => body.Flap(Side, Salmon, 0, 0.56f, Outlines.Egg(0.42f, 0.32f), side)
                .Hides(Side, 0, 0.62f, Coins, side)),
        .. Limbs,
        Tails.Curl(Salmon, new(0, 0.88f, -0.72f)),
    ];

    /// <summary>The head, the ears and the legs.</summary>
    static Block[] Limbs =>
    [
        Revolved(new(0.68f, 0), new(0.6f, 0.16f), new(0.44f, 0.3f), new(0.22f, 0.39f), new(0, 0.41f)).Along(Axis.Front).At(0, 0.88f, 0.395f)
            .Paint(Rose).Tip(Rose, 0.8f).Face(Cap, 0, 0.14f, Face),
        .. Pair(side => Slab(0.1f, new(-0.2f, 0), new(0.2f, 0), new(0, 0.4f)).At(side * 0.43f, 1.34f, 0.3f).Turn(14, -side * 42)
            .Paint(Salmon)),
        .. Four((x, z) => Bent(0.14f, 0.14f, new(x * 0.4f, 0.46f, z * 0.3f - 0.06f), new(x * 0.44f, 0.12f, z * 0.32f - 0.06f))
            .Paint(Salmon)),
    ];

    static Hanging Curl => new([Salmon],
    [
        Bent(0.04f, 0.03f, [.. Enumerable.Range(0, 9)
            .Select(i => new Vector3(0.045f * MathF.Sin(1.3f * i), 0.08f - 0.1f * MathF.Cos(1.3f * i), 0.03f + 0.035f * i))]),
    ]);

    static MarkRecipe[] Face =>
    [
        .. Faces.Eyes(0.3f, 0.09f), .. Faces.Cheeks(0.36f, 0.1f, Coral),
        Oval(Coral, 0, -0.17f, 0.24f, 0.17f), Oval(Salmon, 0, -0.16f, 0.21f, 0.14f), .. Mirrored(Oval(Cocoa, 0.08f, -0.16f, 0.035f, 0.06f)),
        Bow(Ink, 0, -0.33f, 0.1f),
    ];

    static MarkRecipe[] Coins => Row(2, 0.3f, [Dot(Honey, 0, 0, 0.14f), Dot(Butter, 0, 0, 0.11f), .. Pictures.Star(Honey, 0.07f)]);
}
