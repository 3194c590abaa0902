using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ReindeerCupcake
{
    /// <summary>A cupcake with antlers of pretzel and a red nose.</summary>
    [Level(239, "reindeer cake", Scale = 1.15f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(White, 1.1f),
        Props.Tub(Pine, 0.66f, 0.8f, 0.86f, 6).PrintAround(18, 0.4f, [Bar(Mint, 0, 0, 0.04f, 0.84f)])
            .Flaps(Tomato, 0.4f, Outlines.Egg(0.42f, 0.3f), 0, 120, 240).Hides(Side, 0, 0.4f, Finds.Bell(0.2f)),
        .. Cupcake.Icing[..1].Varied([], (Cream, White)).Lined(Rose, Mint).Sized(1.1f).Move(0, -0.04f, 0),
        Bodies.Head(Toffee, Cream, 1.2f, [.. Faces.Eyes(0.2f, 0.075f), Oval(Sand, 0, -0.1f, 0.14f, 0.1f), Dot(Tomato, 0, -0.07f, 0.075f)])
            .Cover(new(1, 2, Toffee)).Lined(Sand, Toffee).At(0, 1.25f, 0),
        .. Bodies.Both(Antler),
    ]);

    static Block[] Antler(int side) =>
    [
        Rod(0.065f, new(side * 0.4f, 2.2f, -0.02f), new(side * 0.62f, 2.6f, -0.1f), new(side * 0.66f, 3.06f, -0.1f)).Paint(Cocoa),
        Rod(0.055f, new(side * 0.6f, 2.54f, -0.1f), new(side * 0.92f, 2.62f, -0.1f), new(side * 1.06f, 2.84f, -0.1f)).Paint(Cocoa),
        Rod(0.055f, new(side * 0.64f, 2.72f, -0.1f), new(side * 0.36f, 2.92f, -0.1f)).Paint(Cocoa),
        Trimmings.Blade(Toffee, 0.46f, 0.28f).At(side * 0.74f, 1.9f, -0.02f).Turn(0, -side * 70),
    ];
}
