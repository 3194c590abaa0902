using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FireEngine
{
    [Level(25, "fire engine", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        .. Truck,
        .. Rails.Lean(22).Move(-0.76f, 1.7f, 0),
        .. Chassis,
    ]);

    public static Block[] Truck =>
    [
        Cuboid(2.2f, 0.1f, 0.9f).At(0, 0.3f, 0).Paint(Slate),
        Cuboid(1.3f, 0.8f, 1).At(-0.46f, 0.41f, 0).Paint(Stone).Cover(new(1, 2, Tomato) { Inside = [White, Butter] }, Front, Back)
            .Cover(new(1, 1, Tomato) { Inside = [White, Butter] }, Left)
            .Each([Front, Back], (tank, side) => tank
                .Print(side, 0, -0.14f, [Bar(White, 0, 0, 1.4f, 0.1f)]).Hides(side, 0, 0, Dog)
                .Hang(side, Stone, -0.3f, 0.24f, Hangings.Bell))
            .Disc(Front, Butter, 0.3f, 0.12f, 0.22f).Showing(Reel).Disc(Back, Butter, 0.3f, 0.12f, 0.22f).Showing(Reel),
        Cuboid(0.84f, 1.08f, 1).At(0.66f, 0.41f, 0).Paint(White).Cover(new(2, 1, Tomato) { Inside = [White, Sky] }, Front, Back)
            .Cover(new(1, 1, Tomato) { Inside = [White, Sky] }, Right)
            .Face(Right, 0, 0.14f, [Patch(Sky, 0, 0, 0.66f, 0.4f), .. Faces.Eyes(0.15f, 0.09f), Bow(White, 0, -0.24f, 0.14f, 0.022f)])
            .Each([Front, Back], (cab, side) => cab.Print(side, 0, 0.26f, Pictures.Pane(0.52f, 0.34f))
                .Print(side, 0, -0.28f, [Bar(White, 0, 0, 1, 0.1f)])),
        .. Pair(side => Dome(0.12f, 0.2f).At(0.84f, 1.49f, side * 0.32f).Paint(Azure)),
        Tube(0.22f, 0.28f).At(-0.76f, 1.21f, 0).Paint(Slate),
    ];

    /// <summary>A slim ladder for other engines.</summary>
    public static Block[] Ladder =>
    [
        .. Pair(side => Rod(0.04f, Rung(0, side), Rung(6, side)).Paint(Butter)),
        .. Enumerable.Range(0, 7).Select(i => Rod(0.028f, Rung(i, -1), Rung(i, 1)).Paint(Butter)),
    ];

    /// <summary>The rails of the ladder, broad enough for plates. They lie along x, and face up towards the player.</summary>
    static Block[] Rails =>
    [
        .. Pair(side => Cuboid(2.1f, 0.22f, 0.1f).At(0.7f, side * 0.14f - 0.11f, side * -0.19f).Turn(-54, 0).Paint(Butter)
            .Cover(new(1, 2, Butter), Flanks).Thin()),
        .. Enumerable.Range(0, 6).Select(i => 0.36f * i - 0.2f)
            .Select(x => Rod(0.04f, new(x, -0.12f, 0.16f), new(x, 0.12f, -0.16f)).Paint(Honey)),
    ];

    public static Block[] Chassis =>
    [
        Rod(0.07f, new(1.14f, 0.32f, -0.5f), new(1.14f, 0.32f, 0.5f)).Paint(Stone),
        .. Wheels.Axle(-0.64f, 0.58f, 0.29f, White), .. Wheels.Axle(0.64f, 0.58f, 0.29f, White),
    ];

    static Vector3 Rung(int number, int side) => new(-1 + 0.27f * number, 1.5f + 0.12f * number - 0.12f * side, side * 0.16f);

    static MarkRecipe[] Reel => [Dot(Honey, 0, 0, 0.17f), Dot(Butter, 0, 0, 0.14f), Dot(Honey, 0, 0, 0.11f), Dot(Butter, 0, 0, 0.08f)];

    static MarkRecipe[] Dog =>
    [
        Oval(White, 0, 0, 0.24f, 0.21f), .. Mirrored(Oval(Coal, 0.25f, 0, 0.08f, 0.16f), Dot(Ink, 0.1f, 0.04f, 0.03f)),
        Oval(Rose, 0, -0.13f, 0.035f, 0.05f), Oval(Ink, 0, -0.05f, 0.05f, 0.035f),
    ];
}
