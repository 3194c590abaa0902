using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RacingCar
{
    /// <summary>It races to the right.</summary>
    [Level(79, "racing car", Scale = 1.2f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Body,
        .. Pair(side => Rod(0.04f, new(-0.86f, 0.98f, side * 0.24f), new(-1, 1.44f, side * 0.24f)).Paint(Slate)),
        Cuboid(0.5f, 0.07f, 1.36f).At(-1.02f, 1.44f, 0).Turn(0, -16).Paint(Tomato).Cover(new(3, 1, Tomato, White), Top).Thin(),
        .. Driver,
        .. Wheels.Axle(-0.72f, 0.62f, 0.33f, Butter), .. Wheels.Axle(0.74f, 0.48f, 0.3f, Butter),
    ]);

    public static Block[] Body =>
    [
        Cuboid(2, 0.16f, 0.6f).At(0.1f, 0.21f, 0).Paint(Slate),
        Cuboid(1.2f, 0.6f, 0.84f).At(-0.4f, 0.38f, 0).Paint(Azure).Cover(new(1, 2, Azure), Flanks).Cover(new(1, 1, Azure), Left)
            .Lined(Butter, White)
            .Each(Flanks, (body, side) => body.Flap(side, White, side == Front ? 0.3f : -0.3f, 0, Outlines.Egg(0.42f, 0.42f))
                .Showing(Pictures.Star(Tomato, 0.09f))),
        Pulled(0.84f, new(0.21f, 0.38f), new(1.16f, 0.38f), new(1.16f, 0.76f), new(0.21f, 0.98f)).Paint(Azure)
            .Cover(new(1, 1, Azure), 1).Lid(Azure, 2, 2, 2).Lined(Stone, Peach)
            .Print(1, 0, 0.04f, Faces.Happy(0.16f, 0.075f))
            .Each([1, -1], (nose, way) => nose.Print(way > 0 ? Front : Back, way * 0.68f, 0.7f, [Bar(White, 0, 0, 1, 0.07f)]))
            .Print(2, 0, 0, [Bar(White, 0, 0, 0.22f, 1.2f)])
            .Hides(2, 0, 0, Finds.Cog(Honey, 0.2f)),
        Cuboid(0.4f, 0.06f, 1.3f).At(1.28f, 0.22f, 0).Paint(Tomato),
    ];

    public static Block[] Driver =>
    [
        Ball(0.34f).At(-0.2f, 0.9f, 0).Paint(Butter)
            .Print(Side, 0, 0.36f, [Patch(Glass, 0, 0, 0.46f, 0.24f), .. Faces.Eyes(0.1f, 0.055f)], 55),
    ];
}
