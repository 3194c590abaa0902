using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Lion
{
    /// <summary>A lion whose mane is a ring of locks.</summary>
    [Level(86, "lion", Scale = 1.1f, Shells = 3)]
    public static Thing Plain() => new(Sitting(Front));

    public static Block[] Body => Sitting(Flanks);

    /// <summary>A sitting lion, starting with the block of its seat. The locks have plates on these faces.</summary>
    public static Block[] Sitting(params int[] locked) =>
    [
        Bodies.Seated(new(1, 3, Honey), 0.62f, 0.84f).At(0, 0.13f, 0).Lined(Cream).Print(Side, 0, 0.36f, [Oval(Cream, 0, 0, 0.28f, 0.28f)])
            .Flaps(Butter, 0.34f, Outlines.Egg(0.38f, 0.32f), 90, 270).Hides(Side, 0, 0.36f, Pictures.Cub(Peach, 0.2f)),
        Puck(0.5f, 0.15f).Paint(Honey),
        Puck(0.66f, 0.4f).Along(Axis.Front).At(0, Middle, -0.2f).Paint(Honey),
        .. Enumerable.Range(-3, 7).Select(i => (Angle: -45 * i, Hair: i % 2 == 0 ? Toffee : Cocoa))
            .Select(each => Lock(each.Angle, each.Hair).Cover(new(1, 1, each.Hair), locked).Thin()),
        Smooth(new(0.64f, 0), new(0.64f, 0.12f), new(0.52f, 0.28f), new(0.28f, 0.4f), new(0, 0.44f)).Along(Axis.Front).At(0, Middle, 0.2f)
            .Paint(Honey).Tip(Honey, 0.84f).Lined(Butter).Face(Cap, 0, 0.02f, Face),
        Dome(0.66f, 0.4f).Along(Axis.Front).Turn(0, 0, 180).At(0, Middle, -0.2f).Paint(Toffee).Cover(new(1, 3, Toffee)).Tip(Cocoa, 0.4f)
            .Lined(Butter).Shallow(),
        .. Pair(side => Bodies.Pad(Honey, Coral, 0.18f).At(side * 0.54f, Middle + 0.58f, 0.25f)),
        .. Pair(side => Rod(0.05f, new(side * 0.2f, 0.05f, 0.3f), new(side * 0.3f, 0.05f, 0.66f)).Paint(Honey)),
        .. Pair(side => Ball(0.18f, 0.66f).At(side * 0.3f, 0, 0.7f).Paint(Butter)),
        Rod(0.06f, new(0.3f, 0.1f, -0.4f), new(0.86f, 0.1f, -0.44f), new(1.1f, 0.42f, -0.34f)).Paint(Honey),
        Trimmings.Blade(Cocoa, 0.38f, 0.28f, 1).At(1.09f, 0.38f, -0.34f).Turn(0, -14),
    ];

    const float Middle = 1.6f;

    static Block Lock(int angle, Tint hair) =>
        Slab(0.3f, [new(-0.2f, 0.5f), new(0.2f, 0.5f), .. Enumerable.Range(0, 7).Select(i => new Vector2(0, 0.88f)
            + Polygon.Direction(i * MathF.PI / 6) * new Vector2(0.365f, 0.34f))])
            .At(0, Middle, 0).Turn(0, angle).Paint(hair);

    public static MarkRecipe[] Face =>
        [.. Faces.Eyes(0.25f, 0.095f).At(0, 0.06f), .. Faces.Muzzle(Cream, Cocoa)
            .At(0, -0.16f, 1.7f), .. Faces.Cheeks(0.33f, 0.09f, Coral)];
}
