using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ClawSubmarine
{
    /// <summary>A submarine lifting a chest from the sea bed.</summary>
    [Level(138, "salvage sub", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. Submarine.Boat.Varied(Finds.Gem(Teal, 0.18f), (Butter, Coral), (Teal, White), (Tomato, Butter)).Move(0, 0.5f, 0),
        .. Bodies.Both(side =>
        [
            Rod(0.07f, new(side * 0.26f, 0.9f, 0), new(side * 0.86f, 0.56f, 0), new(side * 0.86f, 0.1f, 0)).Paint(Slate),
            Ball(0.13f).At(side * 0.86f, 0.42f, 0).Paint(Butter),
            .. Pair(jaw => Bent(0.07f, 0.04f, new(side * 0.86f, 0.1f, 0), new(side * 0.76f, -0.14f, jaw * 0.24f),
                new(side * 0.54f, -0.18f, jaw * 0.2f)).Paint(Butter)),
        ]),
        Props.Box(Cocoa, 1.04f, 0.56f, 0.74f, 2).At(0, -0.62f, 0)
            .Each(Flanks, (chest, side) => chest.Print(side, 0, 0, Mirrored(Bar(Butter, 0.36f, 0, 0.1f, 0.6f)))
            .Flap(side, Butter, 0, 0.04f, Outlines.Egg(0.34f, 0.26f))),
        Slab(1.1f, new(-0.42f, 0), new(0.42f, 0), new(0.2f, 0.3f), new(-0.2f, 0.3f)).Turn(0, 0, 90).At(0, -0.04f, 0).Paint(Toffee)
            .Cover(new(1, 1, Toffee), 1, 3).Thin(),
    ]);
}
