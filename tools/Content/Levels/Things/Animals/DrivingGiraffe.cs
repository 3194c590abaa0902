using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DrivingGiraffe
{
    /// <summary>A giraffe in a car, with its neck going out through the roof.</summary>
    [Level(299, "giraffe in a car", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. Wheels.Axle(-0.62f, 0.58f, 0.28f, White), .. Wheels.Axle(0.66f, 0.58f, 0.28f, White),
        Cuboid(2.1f, 0.54f, 1).At(0, 0.28f, 0).Paint(Plum).Cover(new(1, 3, Plum), Flanks).Cover(new(1, 1, Plum), Ends).Lined(Cream, Coral)
            .Each(Flanks, (car, side) => car.Flap(side, White, 0, 0, Outlines.Box(0.4f, 0.26f))
                .Hides(side, 0, 0, Finds.Foliage(Leaf, 0.18f)))
            .Face(Right, 0, 0, [.. Mirrored(Dot(Butter, 0.21f, 0.03f, 0.09f)), Bow(Ink, 0, 0, 0.09f)]),
        Slab(0.9f, new(-0.74f, 0), new(0.74f, 0), new(0.44f, 0.5f), new(-0.54f, 0.5f)).At(-0.2f, 0.84f, 0).Paint(White)
            .Cover(new(1, 2, Glass), Flanks).Cover(new(1, 1, Glass), 1, 3).Lined(Butter, Cream),
        .. Giraffe.Neck.Concat(Giraffe.Head).ToArray().Varied(Pictures.Star(Cocoa, 0.14f), (Butter, Vanilla), (Toffee, Coral))
            .Move(-0.6f, 0.18f, 0),
    ]);
}
