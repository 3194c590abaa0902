using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cupcake
{
    [Level(37, "cupcake", Scale = 1.1f)]
    public static Thing Plain() => new([.. Cup, .. Icing, .. Trimmings.Berry(Tomato, 0.17f).Move(0, 1.87f, 0)]);

    public static Block[] Cup =>
    [
        Tube(0.56f, 0.76f, 0.78f).At(0, 0, 0).Paint(Lilac).Cover(new(1, 4, Lilac) { Inside = [Toffee] })
            .Face(Side, 0, 0.4f, Faces.Asleep(0.19f, 0.08f))
            .Each([.. Enumerable.Range(3, 19).Select(i => 15 * i)],
                (cup, side) => cup.Print(Side, 0, 0.38f, [Bar(Plum, 0, 0, 0.03f, 0.8f)], side))
            .Each([100, 240], (cup, side) => cup.Flap(Side, White, 0, 0.36f, Outlines.Egg(0.38f, 0.28f), side)
                .Showing(Pictures.Heart(Coral, 0.04f)))
            .Hides(Side, 0, 0.38f, Pictures.Heart(Tomato, 0.2f), 180),
    ];

    public static Block[] Icing =>
    [
        Swirl(0.88f, 5).At(0, 0.775f, 0), Swirl(0.66f, 4).At(0, 1.15f, 0), Swirl(0.42f, 4).Thin().At(0, 1.525f, 0),
    ];

    static Block Swirl(float radius, int plates) =>
        Smooth(new(radius - 0.08f, 0), new(radius, 0.13f), new(radius - 0.06f, 0.27f), new(radius - 0.2f, 0.36f)).Paint(Cream)
            .Cover(new(1, plates, Cream) { Inside = [Rose] })
            .PrintAround(2 * plates, 0.2f, Pictures.Strewn(3, 0.13f, Tomato, Azure, Leaf), 10);
}
