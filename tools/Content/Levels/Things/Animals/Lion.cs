using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Lion
{
    /// <summary>Its mane is a ring of locks.</summary>
    [Level(86, "lion", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Mat(Sand, 0.95f), .. Body]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(1, 5, Honey), 0.56f, 0.8f).Lined(Cream).Print(Side, 0, 0.28f, [Oval(Cream, 0, 0, 0.22f, 0.24f)])
            .Flaps(Butter, 0.28f, Outlines.Egg(0.36f, 0.3f), 76, 284).Hides(Side, 0, 0.34f, Pictures.Cub(Peach, 0.2f)),
        Pulled(0.56f, Polygon.Round(0.67f, 20)).At(0, Middle, 0.04f).Paint(Honey).Lid(Honey, 3, 3, Cap).Cover(new(2, 2, Toffee), Foot)
            .Lined(Butter)
            .Print(Cap, 0, 0.02f, Face).Hides(Cap, 0, 0.02f, Face.At(0, 0, 0.9f)),
        .. Enumerable.Range(-4, 9).Select(i => Polygon.Direction(MathF.PI / 2 + 0.6f * i)).Select((way, i) =>
            Puck(0.27f, 0.3f - i % 2 * 0.1f).Along(Axis.Front).At(0.86f * way.X, Middle + 0.86f * way.Y, -0.14f)
                .Paint(i % 2 == 0 ? Toffee : Cocoa)
                .Disc(Cap, i % 2 == 0 ? Toffee : Cocoa, 0.07f * way.X, 0.07f * way.Y, 0.14f)),
        .. Pair(side => Bodies.Pad(Honey, Coral, 0.16f).At(side * 0.52f, Middle + 0.64f, 0.16f)),
        .. Pair(side => Ball(0.15f, 0.7f).At(side * 0.26f, 0, 0.64f).Paint(Butter)),
        Rod(0.055f, new(0.3f, 0.06f, -0.36f), new(0.86f, 0.1f, -0.4f), new(1.08f, 0.42f, -0.3f))
            .Paint(Honey), Trimmings.Blade(Cocoa, 0.34f, 0.24f, 1).At(1.07f, 0.38f, -0.3f).Turn(0, -14),
    ];

    const float Middle = 1.47f;

    public static MarkRecipe[] Face =>
        [.. Faces.Eyes(0.25f, 0.095f).At(0, 0.06f), .. Faces.Muzzle(Cream, Cocoa)
            .At(0, -0.16f, 1.7f), .. Faces.Cheeks(0.33f, 0.09f, Coral)];
}
