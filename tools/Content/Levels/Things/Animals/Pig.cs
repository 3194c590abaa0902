using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Pig
{
    [Level(31, "pig", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Mat(Leaf, 1), .. Body]);

    public static Block[] Body =>
    [
        Smooth(new(0.34f, 0), new(0.62f, 0.26f), new(0.7f, 0.7f), new(0.64f, 1.1f)).Along(Axis.Front).At(0, 0.88f, -0.72f).Paint(Salmon)
            .Cover(new(2, 4, Rose) { IsPillared = true, Inside = [Cream] })
            .Each([90, 270], (body, side) => body.Flap(Side, Salmon, 0, 0.56f, Outlines.Egg(0.42f, 0.32f), side)
                .Hides(Side, 0, 0.62f, Coins, side)),
        Turned(new(0.68f, 0), new(0.6f, 0.16f), new(0.44f, 0.3f), new(0.22f, 0.39f), new(0, 0.41f)).Along(Axis.Front).At(0, 0.88f, 0.395f)
            .Paint(Rose).Tip(Rose, 0.8f).Face(Cap, 0, 0.14f, Face),
        .. Pair(side => Pulled(0.1f, new(-0.2f, 0), new(0.2f, 0), new(0, 0.4f)).At(side * 0.43f, 1.34f, 0.3f).Turn(14, -side * 42)
            .Paint(Salmon)),
        .. Four((x, z) => Bent(0.14f, 0.14f, new(x * 0.4f, 0.46f, z * 0.3f - 0.06f), new(x * 0.44f, 0.12f, z * 0.32f - 0.06f))
            .Paint(Salmon)),
        Tails.Curl(Salmon, new(0, 0.88f, -0.72f)),
    ];

    static MarkRecipe[] Face =>
    [
        .. Faces.Eyes(0.3f, 0.09f), .. Faces.Cheeks(0.36f, 0.1f, Coral),
        Oval(Coral, 0, -0.17f, 0.24f, 0.17f), Oval(Salmon, 0, -0.16f, 0.21f, 0.14f), .. Mirrored(Oval(Cocoa, 0.08f, -0.16f, 0.035f, 0.06f)),
        Bow(Ink, 0, -0.33f, 0.1f),
    ];

    static MarkRecipe[] Coins => Row(2, 0.3f, [Dot(Honey, 0, 0, 0.14f), Dot(Butter, 0, 0, 0.11f), .. Pictures.Star(Honey, 0.07f)]);
}
