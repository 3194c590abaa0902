using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlyingLadybird
{
    /// <summary>A ladybird with its red wings open, so that the thin ones show.</summary>
    [Level(184, "flying ladybird", Scale = 1.15f)]
    public static Thing Variant() => new(Parts.Swivel(14));

    static Block[] Parts =>
    [
        Grounds.Mat(Mint, 0.7f), .. Belongings.Daisy(White, new(0.4f, 0, 0.2f), new(0.3f, 0.3f, 0.2f)),
        Trimmings.Blade(Leaf, 0.66f, 0.2f, 0.7f),
        Smooth(new(0.22f, 0), new(0.5f, 0.34f), new(0.54f, 0.72f), new(0.38f, 1.06f)).At(0, 0.6f, 0).Paint(Coal)
            .Cover(new(2, 4, Slate)).Lined(Cream, Rose)
            .Hides(Side, 0, 0.56f, Pictures.Heart(Tomato, 0.18f)),
        .. Ladybird.Head.Varied([], (Tomato, Butter))[1..].Sized(1.25f).Move(0, 1.4f, -1.5f),
        .. Bodies.Both(side =>
        [
            Rod(0.08f, new(side * 0.24f, 1.6f, -0.26f), new(side * 0.9f, 1.6f, -0.3f)).Paint(Coal),
            Slab(0.14f, [.. Enumerable.Range(0, 9).Select(i => Polygon.Direction(i * MathF.PI / 8) * new Vector2(0.72f, 0.8f))])
                .At(side * 1.44f, 1.66f, -0.3f).Turn(0, side * 12)
                .Paint(Tomato).Cover(new(1, 2, Tomato), Flanks).Thin()
                .Each(Flanks, (wing, face) => wing.Print(face, 0, 0, Mirrored(Dot(Coal, 0.4f, 0.24f, 0.14f)))
                    .Flap(face, Coal, 0, 0.5f, Outlines.Egg(0.36f, 0.32f))),
            Tails.Fin(Glass, Outlines.Egg(1.1f, 0.44f)).At(side * 1.2f, 1.3f, -0.3f).Turn(0, -side * 24),
        ]),
    ];
}
