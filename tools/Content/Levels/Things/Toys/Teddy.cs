using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Teddy
{
    /// <summary>A teddy with a bow, and with a patch on its back.</summary>
    [Level(76, "teddy", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Cuboid(1.9f, 0.1f, 1.7f).At(0, -0.105f, 0.14f).Paint(Rose).Print(Top, 0, 0, Row(5, 0.38f, Bar(White, 0, 0, 0.12f, 1.7f))),
        .. Body,
        .. Head,
        .. Limbs,
    ]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(1, 5, Toffee), 0.6f, 0.86f).Lined(Sky).Disc(Side, Cream, 0, 0.36f, 0.25f)
            .Flaps(Sky, 0.42f, Outlines.Box(0.34f, 0.32f), 144, 216).Hides(Side, 0, 0.4f, Pictures.Heart(Tomato, 0.2f)),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(Toffee, Cream, 1.05f, [.. Faces.Eyes(0.23f, 0.075f), .. Faces.Muzzle(Cream, Ink).At(0, -0.1f, 1.3f)]).At(0, 0.9f, 0),
        .. Pair(side => Puck(0.25f, 0.16f).Along(Axis.Front).At(side * 0.6f, 1.84f, -0.12f).Paint(Toffee)
            .Disc(Cap, Cream, side * 0.03f, 0.03f, 0.14f)),
    ];

    public static Block[] Limbs =>
    [
        .. Pair(side => Tube(0.03f, 0.3f, 0.14f).Turn(0, -side * 90).At(0, 0.86f, 0.6f).Paint(Azure)),
        Rod(0.075f, new(0, 0.87f, 0.4f), new(0, 0.86f, 0.64f)).Paint(Sky),
        .. Pair(side => Bent(0.14f, 0.18f, new(side * 0.6f, 0.68f, 0), new(side * 0.92f, 0.56f, 0.16f)).Paint(Toffee)),
        .. Pair(side => Puck(0.26f, 0.4f).Along(Axis.Front).At(side * 0.5f, 0.26f, 0.48f).Turn(0, 0, side * 28).Paint(Toffee)
            .Pile(Cap, 0, 0, 0.22f, Cream, Rose)),
    ];
}
