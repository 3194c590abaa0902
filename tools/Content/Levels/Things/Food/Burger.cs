using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Burger
{
    [Level(13, "burger")]
    public static Thing Plain() => new([.. Heel, .. Filling, .. Bun]);

    public static Block[] Heel =>
    [
        Smooth(new(0.62f, 0), new(0.73f, 0.12f), new(0.73f, 0.32f)).At(0, 0, 0).Cover(new(1, 4, Honey) { Inside = [Cream] }),
    ];

    public static Block[] Filling =>
    [
        Smooth(new(0.75f, 0), new(0.8f, 0.14f), new(0.75f, 0.3f)).At(0, 0.33f, 0).Paint(Cocoa).Cover(new(1, 5, Cocoa) { Inside = [Salmon] })
            .Each([70, 230], (patty, side) => patty.Flap(Side, Pine, 0, 0.11f, Outlines.Egg(0.38f, 0.2f), side)),
        Cuboid(1.44f, 0.05f, 1.44f).At(0, 0.64f, 0).Turn(0, 0, 20).Paint(Butter),
        Puck(0.82f, 0.13f).At(0, 0.69f, 0).Paint(Tomato),
        Rod(0.07f, [.. Enumerable.Range(0, 23).Select(Frill)]).Paint(Leaf),
        Tube(0.66f, 0.14f).At(0, 0.81f, 0).Paint(Leaf),
    ];

    public static Block[] Bun =>
    [
        Smooth(new(0.72f, 0), new(0.75f, 0.2f), new(0.62f, 0.5f), new(0.34f, 0.68f), new(0, 0.72f)).At(0, 0.95f, 0)
            .Cover(new(1, 4, Honey) { Inside = [Cream] }).Tip(Honey, 0.52f).Face(Side, 0, 0.28f, Faces.Happy(0.19f, 0.075f, Coral))
            .Print(Cap, 0, 0, Pictures.Strewn(20, 0.46f, Cream))
            .Hides(Cap, 0, 0, [Dot(Pine, 0, 0, 0.24f), Dot(Mint, 0, 0, 0.19f), .. Pictures.Strewn(6, 0.12f, Pine)]),
    ];

    static Vector3 Frill(int i)
    {
        var place = Polygon.Direction(i * MathF.Tau / 22) * (i % 2 == 0 ? 0.76f : 0.84f);
        return new(place.X, i % 2 == 0 ? 0.89f : 0.82f, place.Y);
    }
}
