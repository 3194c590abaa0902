using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Organ
{
    /// <summary>An organ whose pipes rise towards the middle.</summary>
    [Level(250, "organ", Scale = 1.2f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Box(Plum, 2.5f, 0.7f, 0.9f, 3).Lined(Butter, Rose).Each(Flanks, (organ, side) => organ.Hides(side, 0, 0, Finds.Bell(0.22f))
            .Flap(side, Butter, 0, -0.1f, Outlines.Egg(0.5f, 0.26f))),
        Cuboid(1.76f, 0.1f, 0.56f).At(0, 0.7f, 0.62f).Turn(14, 0).Paint(Navy).Cover(new(1, 3, White), Top).Thin()
            .Print(Top, 0, 0, Piano.Keys),
        .. Pair(side => Rod(0.05f, new(side * 0.84f, 0.72f, 0.3f), new(side * 0.84f, 0.68f, 0.7f)).Paint(Navy)),
        Props.Box(Lilac, 2.5f, 0.62f, 0.7f, 2).At(0, 0.72f, -0.1f).Lined(Cream, Mint)
            .Print(Front, 0, 0.12f, Row(4, 0.5f, Pictures.Notes(Navy, 0.11f))),
        .. Enumerable.Range(-2, 5).SelectMany(i => Pipe(1.3f - 0.34f * Math.Abs(i)).Move(0.53f * i, 1.34f, -0.1f)),
    ]);

    static Block[] Pipe(float height) =>
    [
        Tube(0.08f, 0.24f, 0.22f).Paint(Honey),
        Props.Tub(Butter, 0.19f, height, 0.19f, 3).At(0, 0.25f, 0).Paint(Honey)
            .Face(Side, 0, 0.26f, [Shape(Cocoa, Outlines.Door(0.15f, 0.18f))]).Thin(),
    ];
}
