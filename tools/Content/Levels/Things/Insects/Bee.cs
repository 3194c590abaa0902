using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Bee
{
    /// <summary>A bee that has landed on a flower.</summary>
    [Level(44, "bee")]
    public static Thing Plain() => new(
    [
        .. Body,
        Dome(0.46f, 0.22f).At(-0.2f, 0, 0).Paint(Honey),
        .. Ring(8, angle => Ball(0.3f, 0.25f).Around(angle, 0.62f, -0.08f).Squash(0.8f, 1, 1.2f).Paint(Rose)).Move(-0.2f, 0, 0),
    ]);

    public static Block[] Body =>
    [
        Smooth(new(0.14f, 0), new(0.48f, 0.28f), new(0.6f, 0.72f), new(0.46f, 1.26f)).Along(Axis.Right).At(-1.12f, 0.96f, 0).Paint(Butter)
            .Cover(new(4, 4, Butter, Coal)).Lined(Cream).Flaps(Honey, 0.7f, Outlines.Egg(0.36f, 0.3f), 90, 270)
            .Hides(Side, 0, 0.7f, Row(3, 0.24f, Shape(Honey, Polygon.Round(0.12f, 6))), 270),
        Tube(0.13f, 0.3f, 0.01f).Turn(0, 90).At(-1.11f, 0.96f, 0).Paint(Coal),
        Bodies.Head(Butter, Cream, 0.88f, Faces.Laughing(0.2f, 0.085f, Coral)).At(0.76f, 0.66f, 0.1f),
        Rod(0.2f, new(0.1f, 0.96f, 0), new(0.3f, 0.96f, 0)).Paint(Coal),
        .. Bodies.Both(side => Bodies.Feeler(Coal, Coal, new(0.76f + side * 0.3f, 1.38f, 0.06f), new(side * 0.2f, 0.44f, 0))),
        .. Pair(side => Tails.Fin(Glass, [.. Outlines.Egg(0.56f, 0.86f).Select(point => point + new Vector2(0, 0.44f))])
            .At(-0.32f + side * 0.1f, 1.5f, -side * 0.16f).Turn(-side * 16, 12 - side * 24)),
        .. Four((x, z) => Rod(0.04f, new(-0.3f + x * 0.22f, 0.5f, z * 0.3f), new(-0.2f + x * 0.24f, 0.14f, z * 0.24f)).Paint(Coal)),
    ];
}
