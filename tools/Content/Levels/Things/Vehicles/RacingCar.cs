using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RacingCar
{
    /// <summary>A racing car speeding to the right.</summary>
    [Level(79, "racing car", Scale = 1.2f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Body,
        Cuboid(0.4f, 0.08f, 1.5f).At(1.56f, 0.18f, 0).Turn(0, -10).Paint(Tomato).Cover(new(2, 1, Tomato), Top).Thin(),
        .. Pair(side => Rod(0.05f, new(-0.96f, 0.9f, side * 0.24f), new(-1.2f, 1.4f, side * 0.24f)).Paint(Slate)),
        Cuboid(0.56f, 0.08f, 1.3f).At(-1.24f, 1.4f, 0).Turn(0, -14).Paint(Tomato).Cover(new(3, 1, Tomato, White), Top).Thin(),
        .. Pair(side => Cuboid(0.62f, 0.42f, 0.06f).At(-1.24f, 1.24f, side * 0.7f).Paint(White)
            .Cover(new(1, 1, White), side > 0 ? Front : Back).Thin()),
        .. Driver,
        .. Wheels.Axle(-0.86f, 0.6f, 0.4f, Butter), .. Wheels.Axle(0.9f, 0.56f, 0.32f, Butter),
    ]);

    public static Block[] Body =>
    [
        Cuboid(2.5f, 0.14f, 0.6f).At(0.2f, 0.2f, 0).Paint(Slate),
        Cuboid(1.4f, 0.58f, 0.84f).At(-0.36f, 0.35f, 0).Paint(Azure).Cover(new(1, 2, Azure), Flanks).Cover(new(1, 1, Azure), Left)
            .Lined(Butter, White)
            .Each([1, -1], (body, way) => body.Flap(way > 0 ? Front : Back, White, way * 0.34f, 0, Outlines.Egg(0.44f, 0.44f))
                .Showing(Pictures.Star(Tomato, 0.09f)).Hides(way > 0 ? Front : Back, 0, 0, Finds.Cog(Honey, 0.2f))),
        Slab(0.76f, new(0.35f, 0.35f), new(1.5f, 0.35f), new(1.5f, 0.46f), new(0.35f, 0.93f)).Paint(Azure)
            .Cover(new(2, 1, Azure), 2).Cover(new(1, 1, Azure), Flanks).Thin().Print(2, 0, 0, [Bar(White, 0, 0, 0.24f, 1.3f)]),
    ];

    public static Block[] Driver => [Helmet(Tomato, 0.76f).At(-0.2f, 0.96f, 0), Tube(0.26f, 0.04f).At(-0.2f, 0.93f, 0).Paint(White)];

    /// <summary>A driver's head in a helmet, looking ahead and a little towards the player.</summary>
    public static Block Helmet(Tint tint, float size) =>
        Bodies.Head(tint, White, size, [Patch(White, 0, 0, 0.74f, 0.44f), Patch(Peach, 0, 0, 0.66f, 0.36f), .. Faces.Happy(0.16f, 0.08f)])
            .Turn(0, 0, 50);
}
