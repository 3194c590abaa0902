using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class UkulelePineapple
{
    /// <summary>In a grass skirt, it plays on the beach.</summary>
    [Level(229, "hula pineapple", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.3f).Squash(1.3f, 1, 0.9f).Move(0.4f, 0, 0),
        Props.Tub(Leaf, 0.86f, 0.46f, 0.56f, 6).PrintAround(24, 0.22f, [Bar(Pine, 0, 0, 0.025f, 0.56f)]).Thin(),
        .. Pineapple.Fruit.Concat(Pineapple.Leaves).ToArray()
        .Varied(Pictures.Notes(Navy, 0.2f), (Honey, Butter), (Butter, Honey), (Pine, Teal))
            .Lined(Cream, Rose).Move(0, 0.45f, 0),
        .. Ukulele.Lean(-12).Move(1.36f, 0.04f, 0.4f),
    ]);

    static Block[] Ukulele =>
    [
        Pulled(0.3f, Outlines.Egg(0.9f, 0.76f)).At(0, 0.36f, 0).Paint(Cocoa).Cover(new(1, 2, Coral), Flanks).Thin()
            .Print(Front, 0, -0.1f, [Bar(Cocoa, 0, 0, 0.3f, 0.07f)]),
        Pulled(0.29f, Outlines.Egg(0.66f, 0.6f)).At(0, 0.96f, 0).Paint(Cocoa).Cover(new(1, 1, Coral), Flanks).Thin()
            .Print(Front, 0, -0.04f, [Dot(Ink, 0, 0, 0.12f)]),
        Cuboid(0.16f, 0.7f, 0.1f).At(0, 1.24f, 0).Paint(Cocoa).Print(Front, 0, 0, Row(3, 0.04f, Bar(Cream, 0, 0, 0.012f, 0.7f))),
        Cuboid(0.28f, 0.28f, 0.12f).At(0, 1.92f, 0).Paint(Cream),
    ];
}
