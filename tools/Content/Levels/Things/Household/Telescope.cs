using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Telescope
{
    /// <summary>A telescope on a chest of charts, aimed at the stars.</summary>
    [Level(297, "telescope", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Plum, 1).Squash(1.24f, 1, 0.84f).Move(0.06f, 0, 0),
        .. Ring(3, angle => Bent(0.05f, 0.08f, new(0, 0.02f, 0.72f), new(0, 1.2f, 0.08f)).Paint(Toffee).Swivel(angle + 50))
        .Move(-0.2f, 0, 0),
        Ball(0.19f).At(-0.2f, 1.1f, 0).Paint(Honey),
        .. Spyglass.Lean(-62).Move(-0.34f, 1.7f, 0),
        Props.Box(Coral, 0.72f, 0.56f, 0.7f).At(0.86f, 0, 0.1f)
            .Each(Flanks, (chest, side) => chest.Flap(side, Cream, 0, 0, Outlines.Box(0.36f, 0.26f))),
        Ball(0.24f).At(0.86f, 0.56f, 0.1f).Paint(Azure).PrintAround(3, 0.26f, [Oval(Leaf, 0, 0, 0.11f, 0.09f)]),
    ]);

    /// <summary>The tube of the telescope, pointing upwards, with its middle at height 0.</summary>
    static Block[] Spyglass =>
    [
        Tube(0.12f, 0.3f).At(0, -1.26f, 0).Paint(Coal),
        Props.Tub(Butter, 0.26f, 0.6f, 0.26f, 3).At(0, -0.96f, 0),
        Puck(0.42f, 0.4f).At(0, -0.35f, 0).Paint(Honey),
        Tube(0.4f, 1.2f, 0.52f).At(0, 0.06f, 0).Paint(Navy).Cover(new(2, 4, Navy)).Lined(Sky, Cream)
            .PrintAround(4, 0.3f, Pictures.Star(Butter, 0.14f)).PrintAround(4, 0.9f, Pictures.Star(White, 0.14f), 45)
            .Hides(Side, 0, 0.6f, Pictures.Moon(Butter, 0.24f)),
        Puck(0.62f, 0.16f).At(0, 1.27f, 0).Paint(Honey).Pile(Cap, 0, 0, 0.52f, Glass, Sky),
    ];
}
