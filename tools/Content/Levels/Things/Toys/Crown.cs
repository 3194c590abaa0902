using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Crown
{
    /// <summary>A crown on its cushion, with a pearl on each point.</summary>
    [Level(77, "crown", Scale = 1.1f)]
    public static Thing Plain() => new([.. Cushion, .. Circlet]);

    public static Block[] Cushion =>
    [
        Cuboid(1.7f, 0.4f, 1.7f).At(0, -0.41f, 0).Paint(Plum).Cover(new(1, 2, Plum), Walls).Lined(Rose),
        Dome(0.86f, 0.07f).At(0, -0.02f, 0).Paint(Plum),
        .. Four((x, z) => Ball(0.11f).At(x * 0.9f, -0.08f, z * 0.9f).Paint(Butter)),
    ];

    public static Block[] Circlet =>
    [
        Hoop(0.74f, 0.1f).At(0, 0.09f, 0).Paint(White), Tube(0.7f, 0.2f).Paint(White),
        Tube(0.72f, 0.54f, 0.78f).At(0, 0.2f, 0).Paint(Honey).Cover(new(1, 6, Butter)).Lined(Lilac)
            .Flaps(Tomato, 0.27f, Jewel, 0, 180).Flaps(Teal, 0.27f, Jewel, 60, 240).Flaps(Azure, 0.27f, Jewel, 120, 300)
            .Hides(Side, 0, 0.27f, Finds.Gem(Tomato, 0.18f)),
        Dome(0.56f, 0.5f).At(0, 0.74f, 0).Paint(Tomato), Ball(0.12f).At(0, 1.22f, 0).Paint(Butter),
        .. Ring(6, angle => Slab(0.08f, new(-0.38f, 0), new(0.38f, 0), new(0, 0.74f)).Turn(14, 0).Around(angle, 0.7f, 0.75f)
            .Paint(Butter).Cover(new(1, 1, Butter), Front).Thin()),
        .. Ring(6, angle => Ball(0.1f).Around(angle, 0.88f, 1.4f).Paint(White)),
    ];

    static Vector2[] Jewel => Outlines.Egg(0.36f, 0.3f);
}
