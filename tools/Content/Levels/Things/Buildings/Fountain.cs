using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Fountain
{
    /// <summary>
    /// A fountain. A goldfish stands on its head in the bowl, and water leaps from there into a basin with water lilies.
    /// </summary>
    [Level(193, "fountain", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Upright(0.56f, Octagon(1.16f)).Taper(0.94f).At(0, 0, 0).Paint(Cream).Cover(new(1, 1, Cream), Sides).Lined(Peach, Mint)
            .Each([0, 2, 4, 6], (basin, side) => basin.Flap(side, Sky, 0, 0, Outlines.Egg(0.46f, 0.32f)))
            .Each([1, 3, 5, 7], (basin, side) => basin.Print(side, 0, 0, Pictures.Scales(Azure, 3, 0.1f)))
            .Each(Sides, (basin, side) => basin.Hides(side, 0, 0, Pictures.Minnow(Coral, 0.15f))),
        Upright(0.1f, Octagon(1.18f)).At(0, 0.57f, 0).Paint(White),
        Puck(0.98f, 0.05f).At(0, 0.67f, 0).Paint(Azure)
            .Each([new(0, -0.68f), new(0.68f, 0), new(0, 0.68f), new(-0.68f, 0)],
                (Block water, Vector2 lily) => water.Flap(Cap, Leaf, lily.X, lily.Y, Outlines.Egg(0.44f, 0.36f))),
        Tube(0.32f, 0.46f).At(0, 0.72f, 0).Paint(White).Cover(new(1, 3, White)).Shallow().Lined(Lilac),
        Smooth(new(0.3f, 0), new(0.54f, 0.1f), new(0.66f, 0.28f), new(0.67f, 0.44f)).At(0, 1.18f, 0).Paint(White)
            .Cover(new(1, 5, Cream)).Lined(Lilac, Mint),
        Puck(0.71f, 0.08f).At(0, 1.63f, 0).Paint(White).Print(Cap, 0, 0, [Dot(Azure, 0, 0, 0.62f)]),
        .. Ring(4, angle => Bent(0.03f, 0.1f, new(0, 1.68f, 0.5f), new(0, 1.98f, 0.6f), new(0, 1.96f, 0.74f), new(0, 1.4f, 0.9f),
            new(0, 0.72f, 0.96f)).Paint(Sky).Swivel(angle + 45)),
        .. Ring(4, angle => Ball(0.16f, 0.5f).Around(angle + 45, 0.94f, 0.68f).Paint(White)),
        .. Goldfish.Swivel(10).Move(0, 1.71f, 0),
    ]);

    static int[] Sides => [.. Enumerable.Range(0, 8)];

    static Vector2[] Octagon(float radius) => Polygon.Round(radius, 8, turn: MathF.PI / 8);

    static Block[] Goldfish =>
    [
        Smooth(new(0.36f, 0), new(0.48f, 0.26f), new(0.43f, 0.6f), new(0.27f, 0.88f), new(0.19f, 0.98f)).Paint(Honey)
            .Cover(new(1, 3, Honey)).Lined(Cream, Coral).Face(Side, 0, 0.3f, Faces.Amazed(0.16f, 0.07f))
            .PrintAround(3, 0.62f, [.. Pictures.Scales(Butter, 3, 0.08f), .. Pictures.Scales(Butter, 2, 0.08f).At(0, 0.13f)]),
        .. Pair(side => Trimmings.Blade(Coral, 0.58f, 0.34f, 0.16f).At(side * 0.24f, 0.33f, 0).Turn(0, side * -56).Swivel(side * -30)),
        Puck(0.31f, 0.09f).At(0, 1, 0).Paint(Coral),
        .. Pair(side => Trimmings.Blade(Coral, 0.64f, 0.46f, 0.3f).At(0, 0.97f, 0).Turn(0, side * -42)),
    ];
}
