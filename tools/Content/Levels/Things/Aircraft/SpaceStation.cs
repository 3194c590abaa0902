using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SpaceStation
{
    /// <summary>A space station: a hub in a ring, with two wings of solar cells.</summary>
    [Level(80, "space station", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Plain() => new(
    [
        .. Hub,
        Tube(0.3f, 0.4f).At(0, -0.2f, 0).Paint(Slate),
        Tube(0.4f, 0.62f, 0.52f).At(0, -0.82f, 0).Paint(Stone).Cover(new(1, 5, White)).Lined(Coral, Mint)
            .PrintAround(5, 0.3f, Pictures.Porthole(Navy, 0.11f)).Pile(Foot, 0, 0, 0.34f, Coral, Butter),
        Hoop(1.06f, 0.15f).At(0, -0.04f, 0)
            .Paint(Coral), .. Ring(4, angle => Rod(0.045f, new(0, 0, 0.26f), new(0, -0.04f, 1)).Paint(Stone).Swivel(angle + 45)),
        .. Ring(4, angle => Cuboid(0.44f, 0.34f, 0.34f).Around(angle + 45, 1.08f, -0.21f).Paint(White).Disc(Front, Sky, 0, 0, 0.14f)),
        Tube(0.2f, 0.44f).At(0, 1.06f, 0).Paint(Slate), Rod(0.05f, new(-0.7f, 1.3f, 0), new(0.7f, 1.3f, 0)).Paint(Stone),
        .. Four((side, row) => Panel(1.2f, 0.5f).At(side * 1.3f, 1.05f + row * 0.27f, 0).Turn(-12, 0)),
        .. Pair(side => Rod(0.05f, new(side * 0.7f, 1, 0), new(side * 0.7f, 1.6f, 0)).Paint(Butter)),
        Tube(0.06f, 0.18f, 0.36f).At(0, 1.5f, 0).Turn(24, 0)
            .Paint(White), .. Bodies.Feeler(Slate, Tomato, new(0, 1.62f, 0.06f), new(0, 0.34f, 0.16f)),
    ]);

    public static Block[] Hub =>
    [
        Tube(0.6f, 0.86f).At(0, 0.2f, 0).Paint(White).Cover(new(1, 4, White)).Lined(Sky, Butter)
            .Face(Side, 0, 0.46f, [Dot(Coral, 0, 0, 0.26f), Dot(Glass, 0, 0, 0.21f), .. Pictures.Cub(Toffee, 0.16f)], 20)
            .Each([140, 260], (hub, angle) => hub.Flap(Side, Azure, 0, 0.46f, Outlines.Egg(0.38f, 0.38f), angle)
                .Hides(Side, 0, 0.44f, Pictures.Cub(Toffee, 0.17f), angle)),
    ];

    /// <summary>A solar panel. Its cells also show on the wood below the plates.</summary>
    public static Block Panel(float width, float height) =>
        Cuboid(width, height, 0.1f).Paint(Navy).Cover(new(1, 2, Navy), Front).Cover(new(1, 1, Stone), Back).Thin()
            .Print(Front, 0, 0, Cells(width, height)).Hides(Front, 0, 0, Cells(width, height));

    static MarkRecipe[] Cells(float width, float height) =>
        [.. Row(5, width / 6, Bar(Sky, 0, 0, 0.02f, height)), Bar(Sky, 0, 0, width, 0.02f)];
}
