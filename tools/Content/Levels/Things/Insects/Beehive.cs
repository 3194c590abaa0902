using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Beehive
{
    /// <summary>A straw beehive, with a bee on top.</summary>
    [Level(147, "beehive", Scale = 1.05f, Shells = 3)]
    public static Thing Variant() => new(
    [
        Puck(1.2f, 0.12f).At(0, -0.125f, 0)
            .Paint(Cocoa), .. Four((x, z) => Tube(0.09f, 0.34f).At(x * 0.66f, -0.46f, z * 0.66f).Paint(Cocoa)),
        Coil(1, 4).Plate(Side, Cocoa, 0, 0.2f, Outlines.Door(0.42f, 0.36f), 0).Hides(Side, 0, 0.22f, Pictures.Drop(Honey, 0.14f), 180),
        Coil(0.92f, 4).At(0, 0.47f, 0).Flaps(Butter, 0.22f, Outlines.Egg(0.36f, 0.22f), 144, 216), Coil(0.74f, 4).At(0, 0.935f, 0),
        Dome(0.57f, 0.32f).At(0, 1.4f, 0).Paint(Toffee),
        .. Queen.Sized(0.82f).Move(0.14f, 1.48f, 0),
        .. Belongings.Daisy(White, new(1.08f, 0, 0.36f), new(0.3f, 0.8f, 0.1f)),
    ]);

    /// <summary>The queen bee, whose stripes are wider than those of other bees.</summary>
    static Block[] Queen =>
    [
        Smooth(new(0.14f, 0), new(0.48f, 0.28f), new(0.6f, 0.72f), new(0.46f, 1.26f)).Along(Axis.Right).At(-1.12f, 0.96f, 0).Paint(Butter)
            .Cover(new(3, 4, Coal, Butter, Coal)).Thin().Hides(Side, 0, 0.7f, Pictures.Heart(Coral, 0.16f), 270),
        .. Bee.Body[1..].Thin().Varied([], (Glass, White)),
    ];

    static Block Coil(float radius, int plates) =>
        Smooth(new(radius - 0.08f, 0), new(radius, 0.17f), new(radius - 0.04f, 0.34f), new(radius - 0.16f, 0.46f)).Paint(Toffee)
            .Cover(new(1, plates, Sand)).Lined(Honey, Butter)
            .PrintAround(4 * plates, 0.22f, [Bar(Toffee, 0, 0, 0.025f, 0.44f)]);
}
