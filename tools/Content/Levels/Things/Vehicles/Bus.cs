using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Bus
{
    /// <summary>A bus taking children to school.</summary>
    [Level(89, "bus", Scale = 1.1f, Shells = 3, Colors = 7)]
    public static Thing Plain() => new(
    [
        .. Body,
        Upright(0.14f, Outlines.Rounded(2, 1.14f, 0.14f)).Taper(0.9f).At(-0.28f, 1.41f, 0).Paint(White)
            .Each([-0.46f, 0.3f], (roof, x) => roof.Plate(Cap, Stone, x, 0, Outlines.Box(0.5f, 0.5f))),
        .. Pair(side => Dome(0.08f, 0.12f).At(0.5f, 1.55f, side * 0.36f).Paint(Tomato)),
        .. Chassis,
    ]);

    public static Block[] Body =>
    [
        Cuboid(1.86f, 1.1f, 1).At(-0.28f, 0.3f, 0).Paint(Honey).Cover(new(1, 2, Butter), Flanks).Cover(new(1, 1, Butter), Left)
            .Lined(Sky, Cream)
            .Each(Flanks, (body, side) => body.Print(side, 0, 0.24f,
                Row(4, 0.42f, [Patch(Sky, 0, 0, 0.34f, 0.38f), .. Pictures.Cub(Toffee, 0.13f).At(0, -0.06f)]))
                .Print(side, 0, -0.1f, [Bar(Coal, 0, 0, 1.9f, 0.045f), Bar(Coal, 0, -0.12f, 1.9f, 0.045f)])
                .Hides(side, 0, 0.1f, Row(3, 0.5f, Pictures.Chick(White, 0.2f)))
                .Flap(side, Tomato, 0, -0.2f, Outlines.Egg(0.36f, 0.34f)))
            .Print(Left, 0, 0.26f, Pictures.Pane(0.66f, 0.36f)).Print(Left, 0, -0.3f, [Patch(White, 0, 0, 0.4f, 0.13f)])
            .Print(Right, 0, 0.32f, [Patch(Sky, 0, 0, 0.82f, 0.38f), .. Faces.Eyes(0.18f, 0.095f)]),
        Cuboid(0.54f, 0.58f, 0.86f).At(0.94f, 0.3f, 0).Paint(Butter).Cover(new(1, 1, Butter), Front, Back, Right).Lined(Stone)
            .Print(Right, 0, 0.02f, [.. Mirrored(Dot(White, 0.2f, 0.03f, 0.085f)), Bow(Ink, 0, 0, 0.13f, 0.018f)]),
    ];

    public static Block[] Chassis =>
    [
        Rod(0.07f, new(1.26f, 0.24f, -0.46f), new(1.26f, 0.24f, 0.46f)).Paint(Coal),
        .. Wheels.Axle(-0.84f, 0.58f, 0.27f, Stone), .. Wheels.Axle(0.86f, 0.52f, 0.27f, Stone),
    ];
}
