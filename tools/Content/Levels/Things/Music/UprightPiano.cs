using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class UprightPiano
{
    /// <summary>An upright piano with candles, sheet music and a stool.</summary>
    [Level(150, "upright piano", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Teal, 1.4f).Move(0, 0, 0.36f),
        Props.Box(Cocoa, 1.9f, 0.72f, 0.7f, 2),
        Cuboid(2, 0.18f, 1.1f).At(0, 0.73f, 0.2f).Paint(Cocoa),
        Cuboid(1.8f, 0.1f, 0.4f).At(0, 0.9f, 0.66f).Turn(24, 0).Paint(Coal).Cover(new(1, 3, White), Top).Thin()
            .Print(Top, 0, 0, Piano.Keys),
        Props.Box(Toffee, 1.9f, 1, 0.7f, 2).At(0, 0.92f, 0).Cover(new(1, 3, Toffee), Flanks).Lined(Rose, Butter)
            .Flap(Front, White, 0, 0.14f, Outlines.Box(0.66f, 0.46f)).Showing(Pictures.Notes(Ink, 0.13f))
            .Print(Front, 0, 0.16f, Mirrored(Pictures.Flower(Butter, Cocoa, 0.13f).At(0.64f, 0)))
            .Flap(Back, Sand, 0, 0, Outlines.Box(0.6f, 0.34f)).Hides(Front, 0, 0.1f, Row(3, 0.5f, Pictures.Cub(Stone, 0.17f))),
        Cuboid(2.1f, 0.08f, 0.9f).At(0, 1.93f, 0).Paint(Cocoa),
        .. Bodies.Both(side => [Puck(0.14f, 0.08f).At(side * 0.7f, 2, 0).Paint(Butter), Tube(0.06f, 0.3f).At(side * 0.7f, 2.06f, 0)
            .Paint(White), Trimmings.Blade(Honey, 0.22f, 0.13f, 1).At(side * 0.7f, 2.35f, 0)]),
        .. Pair(side => Tube(0.06f, 0.74f, 0.09f).At(side * 0.92f, 0, 0.66f).Paint(Cocoa)),
        Tube(0.2f, 0.26f, 0.06f).At(-0.3f, 0, 1.36f).Paint(Butter), Props.Tub(Tomato, 0.32f, 0.22f, 0.32f, 4).At(-0.3f, 0.26f, 1.36f)
            .Thin(),
    ]);
}
