using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Dragon
{
    /// <summary>A dragon sitting on its treasure.</summary>
    [Level(40, "dragon", Scale = 1.25f, Colors = 6)]
    public static Thing Plain() => new(Parts.Swivel(14));

    static Block[] Parts =>
    [
        Tube(0.96f, 0.3f, 0.86f).At(0, -0.3f, 0).Paint(Butter).Cover(new(1, 8, Honey))
            .PrintAround(12, 0.15f, [Dot(Butter, 0, 0, 0.08f)]).Thin(),
        .. Body,
        .. Head,
        .. Wings,
        .. Pair(side => Ball(0.17f, 0.6f).At(side * 0.3f, 0, 0.72f).Paint(Plum)),
        Bent(0.14f, 0.06f, new(0, 0.16f, -0.5f), new(0.3f, 0.16f, -0.84f), new(0.8f, 0.18f, -0.66f), new(1.02f, 0.3f, -0.2f)).Paint(Plum),
        Trimmings.Blade(Butter, 0.34f, 0.28f).At(1.01f, 0.28f, -0.2f).Turn(0, -24),
    ];

    public static Block[] Body =>
    [
        Smooth(new(0.5f, 0), new(0.64f, 0.28f), new(0.58f, 0.62f), new(0.42f, 0.9f)).At(0, 0.02f, 0).Paint(Lilac)
            .Cover(new(1, 5, Plum) { Inside = [Mint, Rose] }).Print(Side, 0, 0.42f, Belly)
            .Each([72, 288], (body, side) => body.Flap(Side, Lilac, 0, 0.34f, Outlines.Egg(0.32f, 0.36f), side))
            .Hides(Side, 0, 0.44f, Pictures.Flame(0.22f)),
    ];

    public static Block[] Head =>
    [
        Smooth(new(0.44f, 0), new(0.62f, 0.2f), new(0.6f, 0.5f), new(0.36f, 0.78f)).Squash(1.08f, 1, 1).At(0, 0.935f, 0.04f).Paint(Plum)
            .Cover(new(1, 4, Plum) { Inside = [Lilac, Rose] }).Face(Side, 0, 0.44f, Face),
        .. Pair(side => Bent(0.09f, 0.025f, new(side * 0.22f, 1.74f, 0.04f), new(side * 0.36f, 1.92f, 0), new(side * 0.36f, 2.14f, -0.04f))
            .Paint(Butter)),
        Trimmings.Blade(Mint, 0.3f, 0.26f).Turn(0, 0, 90).At(0, 1.8f, 0),
        Dome(0.42f, 0.1f).Squash(1.08f, 1, 1).At(0, 1.76f, 0.04f).Paint(Plum),
        Tube(0.3f, 0.06f).At(0, 1.71f, 0.04f).Paint(Plum),
    ];

    public static Block[] Wings => Bodies.Both(Wing);

    static MarkRecipe[] Face =>
    [
        .. Faces.Eyes(0.23f, 0.088f), Oval(Lilac, 0, -0.18f, 0.24f, 0.13f), .. Mirrored(Dot(Ink, 0.07f, -0.12f, 0.018f)),
        .. Mirrored(Shape(White, new(0.05f, -0.23f), new(0.085f, -0.29f), new(0.11f, -0.21f))), Bow(Ink, 0, -0.1f, 0.14f),
    ];

    static MarkRecipe[] Belly =>
        [Oval(Butter, 0, 0, 0.3f, 0.38f), .. new[] { -0.18f, 0, 0.18f }.Select(y => Bar(Honey, 0, y, 0.5f, 0.018f))];

    /// <summary>A wing: two sails that fan out from the end of an arm.</summary>
    static Block[] Wing(int side) =>
    [
        Rod(0.06f, new(side * 0.34f, 0.86f, -0.3f), new(side * 0.62f, 1.1f, -0.54f), new(side * 0.9f, 2.2f, -0.5f)).Paint(Plum),
        Ball(0.09f).At(side * 0.92f, 2.16f, -0.5f).Paint(Butter),
        .. new[] { 4, 36 }.Select(spread => Tails.Fin(Mint, new(0, 0), new(-0.26f, -0.94f), new(0, -1.1f), new(0.26f, -0.94f))
            .At(side * 0.98f, 2.2f, -0.5f).Turn(0, side * spread)
            .Each(Flanks, (sail, face) => sail.Print(face, 0, -0.62f, [Bar(Teal, 0, 0, 0.03f, 1.2f)]))),
    ];
}
