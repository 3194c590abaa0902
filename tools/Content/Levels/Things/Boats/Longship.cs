using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Longship
{
    /// <summary>A dragon's head, a striped sail and a row of shields.</summary>
    [Level(235, "longship", Scale = 1.3f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.2f).Squash(1.6f, 1, 0.8f),
        Upright(0.66f, new(-0.8f, -0.46f), new(0.8f, -0.46f), new(1.36f, 0), new(0.8f, 0.46f), new(-0.8f, 0.46f), new(-1.36f, 0))
            .Taper(1.15f).At(0, 0, 0)
            .Paint(Sand).Cover(new(1, 2, Toffee), 0, 3).Cover(new(1, 1, Toffee), 1, 2, 4, 5).Lined(Cream, Teal)
            .Each([0, 3], (hull, side) => hull.Hides(side, 0, 0, Row(3, 0.5f, Pictures.Minnow(Azure, 0.2f)))
                .Each([-0.6f, 0, 0.6f], (_, x) => hull.Flap(side, x == 0 ? Azure : Butter, x, 0.08f, Outlines.Egg(0.42f, 0.42f))
                    .Showing([Dot(Slate, 0, 0, 0.05f)]))),
        Bent(0.15f, 0.13f, new(1.3f, 0.68f, 0), new(1.56f, 1.04f, 0), new(1.5f, 1.5f, 0)).Paint(Pine),
        Pulled(0.34f, new(0, 0), new(0.7f, 0.04f), new(0.7f, 0.28f), new(0.2f, 0.5f), new(0, 0.44f)).At(1.3f, 1.5f, 0).Paint(Pine)
            .Each([1, -1], (head, way) => head.Print(way > 0 ? Front : Back, way * 0.26f, 0.27f,
                [Dot(White, 0, 0, 0.11f), .. Faces.Eye(0, 0, 0.07f)])),
        Trimmings.Blade(Butter, 0.34f, 0.16f, 1).At(1.4f, 1.92f, 0).Turn(0, 34),
        Bent(0.14f, 0.05f, new(-1.3f, 0.68f, 0), new(-1.6f, 1.06f, 0), new(-1.5f, 1.46f, 0), new(-1.26f, 1.34f, 0)).Paint(Pine),
        Rod(0.055f, new(0, 0.66f, 0), new(0, 1.1f, 0)).Paint(Cocoa),
        Cuboid(1.7f, 1.3f, 0.52f).At(0, 1.1f, 0).Paint(Cream).Cover(new(1, 5, Tomato, White) { IsPillared = true }, Flanks).Lined(Butter),
        Rod(0.05f, new(-1, 2.46f, 0), new(1, 2.46f, 0)).Paint(Cocoa), .. Trimmings.Flag(Azure, 0, 2.48f, 0),
    ]);
}
