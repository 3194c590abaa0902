using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MelonCrate
{
    /// <summary>One and a half melons on a crate.</summary>
    [Level(277, "melon crate", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Cuboid(2.5f, 0.62f, 1.3f).At(0, 0, 0).Paint(Toffee).Cover(new(2, 1, Sand), Flanks).Cover(new(1, 1, Sand), Ends).Lined(Sky, Cream)
            .Each(Flanks, (crate, side) => crate.Flap(side, White, 0, 0, Outlines.Box(0.56f, 0.34f))
                .Showing(Pictures.Heart(Tomato, 0.08f))),
        Smooth(new(0.36f, 0), new(0.62f, 0.34f), new(0.66f, 0.76f), new(0.5f, 1.18f), new(0.28f, 1.36f)).At(-0.66f, 0.63f, -0.14f)
            .Paint(Salmon)
            .Cover(new(1, 5, Pine)).Lined(Cream, Tomato).PrintAround(10, 0.7f, [Bar(Mint, 0, 0, 0.1f, 1.6f)])
            .Hides(Side, 0, 0.7f, Pictures.Drop(Ink, 0.14f)),
        Trimmings.Crown(Pine, 0.28f).At(-0.66f, 1.995f, -0.14f),
        Bent(0.07f, 0.035f, new(-0.66f, 2.1f, -0.14f), new(-0.62f, 2.26f, -0.14f), new(-0.44f, 2.32f, -0.14f)).Paint(Leaf),
        Slab(0.52f, Polygon.Round(0.62f, 20)).At(0.72f, 1.25f, 0.24f).Paint(Pine).Lid(Tomato, 3, 3, Cap).Cover(new(2, 2, Pine), Foot)
            .Lined(Rose, Cream).Print(Cap, 0, 0, [Rind(Pine, 0.6f), Rind(Cream, 0.53f), .. Pips, .. Faces.Happy(0.15f, 0.075f)])
            .Hides(Cap, 0, 0, [Dot(Cream, 0, 0, 0.52f), Dot(Tomato, 0, 0, 0.46f), .. Pips, .. Faces.Happy(0.15f, 0.075f)]),
    ]);

    static MarkRecipe Rind(Tint tint, float radius) => Stroke(tint, 0.04f, [.. Polygon.Round(radius, 20), new(radius, 0)]);

    static MarkRecipe[] Pips => [.. Polygon.Round(0.38f, 8).SelectMany(place => Pictures.Drop(Ink, 0.045f).At(place.X, place.Y))];
}
