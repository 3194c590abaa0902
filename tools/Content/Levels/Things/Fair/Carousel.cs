using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Carousel
{
    [Level(20, "carousel", Scale = 1.15f)]
    public static Thing Plain() => new(
    [
        .. Platform,
        Tube(0.24f, 1.1f).At(0, 0.3f, 0).Paint(Butter).PrintAround(3, 0.6f, Pictures.Notes(Plum, 0.13f)),
        .. new[] { White, Sky, Lilac }.SelectMany((coat, i) => Horse(coat).Move(0, 0.72f, 0.86f).Swivel(28 + 120 * i)),
        .. BellRoof,
    ]);

    public static Block[] Platform =>
    [
        Tube(1.02f, 0.3f).At(0, 0, 0).Paint(Cream).Cover(new(1, 6, Rose) { Inside = [Mint, Lilac] })
            .PrintAround(6, 0.15f, Pictures.Star(Butter, 0.09f)).Hides(Side, 0, 0.15f, Pictures.Notes(Plum, 0.09f)),
    ];

    public static Block[] Roof =>
        RoofWith((rim, side) => rim.Flap(Side, White, 0, 0.14f, Outlines.Egg(0.36f, 0.26f), side));

    public static Block[] BellRoof => RoofWith((rim, side) => rim.Hang(Side, White, 0, 0.14f, Hangings.Bell, side));

    static Block[] RoofWith(Func<Block, int, Block> charm) =>
    [
        Tube(1.04f, 0.28f).At(0, 1.4f, 0).Paint(Cream).Cover(new(1, 6, Butter) { Inside = [Sky, Peach] })
            .PrintAround(24, 0.24f, [Dot(Rose, 0, 0, 0.136f)]).Each([20, 140, 260], charm),
        Revolved(new(1.04f, 0), new(0.5f, 0.36f), new(0.14f, 0.7f)).At(0, 1.69f, 0).Paint(Rose)
            .Cover(new(1, 8, Rose, White) { IsPillared = true }).Thin(),
        Ball(0.15f).At(0, 2.36f, 0).Paint(Butter), .. Trimmings.Flag(Azure, 0, 2.6f, 0),
    ];

    /// <summary>A horse on its pole, drawn around the middle of its body, which has room for a saddle cloth.</summary>
    static Block[] Horse(Tint coat) =>
    [
        Rod(0.028f, new(0, -0.42f, 0), new(0, 0.68f, 0)).Paint(Honey),
        Slab(0.22f, Outlines.Rounded(0.74f, 0.34f, 0.15f)).Paint(coat).Flap(Front, Coral, 0, 0, Outlines.Egg(0.4f, 0.28f)),
        Bent(0.13f, 0.1f, new(0.29f, 0.1f, -0.02f), new(0.38f, 0.38f, -0.02f)).Paint(coat),
        Bent(0.135f, 0.095f, new(0.4f, 0.43f, 0), new(0.62f, 0.33f, 0)).Paint(coat),
        Rod(0.03f, new(0.45f, 0.46f, -0.105f), new(0.45f, 0.46f, 0.105f)).Paint(Ink),
        Trimmings.Blade(coat, 0.16f, 0.09f, 1).At(0.37f, 0.51f, 0.04f),
        Rod(0.065f, new(0.3f, 0.52f, -0.03f), new(0.17f, 0.24f, -0.03f)).Paint(Plum),
        Bent(0.045f, 0.08f, new(-0.37f, 0.08f, 0), new(-0.52f, 0.08f, 0), new(-0.58f, -0.14f, 0)).Paint(Plum),
        .. Pair(end => Bent(0.075f, 0.05f, new(end * 0.26f, -0.12f, -0.02f), new(end * 0.42f, -0.34f, -0.02f)).Paint(coat)),
    ];
}
