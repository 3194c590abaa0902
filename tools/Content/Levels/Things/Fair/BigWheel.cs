using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BigWheel
{
    public const float Hub = 2.24f, Reach = 1.3f;

    /// <summary>A big wheel, whose five gondolas turn with their riders around the sun.</summary>
    [Level(60, "big wheel", Scale = 1.08f, Shells = 3, Colors = 7)]
    public static Thing Plain() => new(
    [
        Upright(0.42f, Outlines.Box(1.96f, 1.2f)).Taper(0.86f).At(0, 0, 0).Paint(Cream)
            .Cover(new(1, 3, Coral), 0, 2).Cover(new(1, 1, Coral), 1, 3).Lined(Butter, Sky)
            .Each([0, 2], (stand, side) => stand.Hides(side, 0, 0, Row(4, 0.4f, Pictures.Star(Plum, 0.12f)))),
        .. Wheel,
        .. Seats.Zip([Lilac, Butter, Mint, Rose, Sky], [White, Cocoa, Toffee, White, Toffee])
            .SelectMany(each => Gondola(each.Second, each.Third).Move(each.First.X, Hub + each.First.Y, 0)),
    ]);

    /// <summary>The points where gondolas hang, relative to the hub.</summary>
    public static Vector2[] Seats => Polygon.Round(Reach, 5, turn: MathF.PI * 1.5f);

    /// <summary>The wheel, with the sun as its hub in front and the moon at the back.</summary>
    public static Block[] Wheel =>
    [
        Hoop(Reach, 0.11f).Turn(90, 0).At(0, Hub, 0).Paint(Coral),
        .. new[] { 0, 76, 147, 213, 284 }.Select(angle => Arc.Lean(angle).Move(0, Hub, 0)),
        .. Polygon.Round(Reach, 10, turn: MathF.PI / 10)
            .Select(end => Rod(0.03f, new(0, Hub, 0), new(end.X, Hub + end.Y, 0)).Paint(White)),
        Tube(0.16f, 1.1f).Along(Axis.Front).At(0, Hub, -0.55f).Paint(Azure),
        .. Four((x, z) => Cuboid(0.26f, 1.94f, 0.12f).At(0, -1.94f, z * 0.48f).Lean(x * 20).Move(0, Hub, 0).Paint(Azure)
            .Cover(new(1, 1, Azure), z > 0 ? Front : Back).Thin()),
        .. Enumerable.Range(0, 12).Select(i => Slab(0.08f, new(-0.1f, 0.46f), new(0.1f, 0.46f), new(0, 0.66f)).Lean(30 * i)
            .Move(0, Hub, 0.56f).Paint(Honey)),
        Disc(Cap, Honey, Butter, Faces.Happy(0.14f, 0.065f)).At(0, Hub, 0.51f),
        Disc(Foot, Plum, Lilac, Faces.Asleep(0.14f, 0.065f)).At(0, Hub, -0.65f),
    ];

    /// <summary>The part of the rim that shows between two gondolas, drawn above the hub.</summary>
    static Block Arc => Slab(0.36f, new(-0.28f, Reach - 0.19f), new(0.28f, Reach - 0.19f), new(0.35f, Reach + 0.13f),
        new(0.12f, Reach + 0.2f), new(-0.12f, Reach + 0.2f), new(-0.35f, Reach + 0.13f))
        .Paint(Coral).Cover(new(1, 1, Coral), Flanks).Thin();

    static Block Disc(int side, Tint rim, Tint plate, MarkRecipe[] face) =>
        Puck(0.5f, 0.14f).Along(Axis.Front).Paint(rim).Hides(side, 0, 0.04f, face)
            .Flap(side, plate, 0, 0, Outlines.Egg(0.92f, 0.92f)).Showing(face.At(0, 0.04f));

    static Block[] Gondola(Tint tint, Tint fur) =>
    [
        Slab(0.74f, new(-0.26f, -0.46f), new(0.26f, -0.46f), new(0.36f, -0.02f), new(-0.36f, -0.02f)).Paint(tint)
            .Cover(new(1, 1, tint), Front, Back, 1, 3).Lined(White),
        Upright(0.14f, Outlines.Box(0.8f, 0.82f)).Taper(0.4f).At(0, 0.35f, 0).Paint(tint),
        .. Pair(side => Rod(0.025f, new(side * 0.28f, -0.1f, 0), new(side * 0.28f, 0.37f, 0)).Paint(Slate)),
        .. Rider(fur).Move(0, -0.05f, 0.2f),
    ];

    public static Block[] Rider(Tint fur) =>
        [Props.Tot(fur, 0.15f), .. Pair(side => Ball(0.05f).At(side * 0.11f, 0.22f, -0.01f).Paint(fur))];
}
