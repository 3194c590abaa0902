using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Doughnut
{
    /// <summary>
    /// A doughnut standing on its edge. Its ring is made of five pieces, each with icing in front, and the lowest has the face.
    /// </summary>
    [Level(53, "doughnut", Colors = 7)]
    public static Thing Plain() => new([.. Dough]);

    public static Block[] Dough =>
    [
        Loop(0.62f, 0.26f).Paint(Sand), Loop(1.2f, 0.08f).Paint(Rose), Loop(0.34f, 0.07f).Move(0, 0, 0.46f).Paint(Rose),
        .. Enumerable.Range(0, 5).Select(i => Iced(i).At(0, 1.26f, 0.22f).Turn(0, 72 * i)),
        .. Enumerable.Range(0, 5).Select(i => Baked(i).At(0, 1.26f, -0.22f).Turn(0, 72 * i, 180)),
    ];

    static Block Loop(float radius, float girth) => Hoop(radius, girth, sides: 24).Turn(90, 0).At(0, 1.26f, 0);

    /// <summary>The front or back half of a piece, with jam where it was cut.</summary>
    /// <param name="bends">The number of straight sides that make up its rim.</param>
    static Block Half(int bends)
    {
        var rim = Enumerable.Range(0, bends + 1).Select(i => 1.26f * Polygon.Direction((54 + 72f * i / bends - 180) * MathF.PI / 180));
        return Slab(0.44f, [.. rim, new(0.282f, -0.388f), new(-0.282f, -0.388f)]).Taper(0.8f)
            .Paint(Sand).Each([bends, bends + 2], (half, cut) => half.Hides(cut, 0, 0, [Dot(Tomato, 0, 0, 0.12f)]))
            .Hides(Back, 0, -0.8f, [Dot(Tomato, 0, 0, 0.2f)]);
    }

    static Block Iced(int number)
    {
        var half = Half(2).Cover(new(1, 1, Rose), Front).Lid(Rose, 1, 1, 0, 1).Lined(Cream)
            .Each([0, 1], (rim, side) => rim.Print(side, 0, 0, Pictures.Strewn(6, 0.2f, White, Azure, Butter)));
        return number == 0
            ? half.Face(Front, 0, -0.6f, Faces.Happy(0.17f, 0.084f, Coral))
            : half.Print(Front, 0, -0.68f, Pictures.Strewn(11, 0.3f, White, Azure, Butter))
                .Hides(Front, 0, -0.68f, Pictures.Heart(Tomato, 0.18f));
    }

    static Block Baked(int number)
    {
        var half = Half(8).Cover(new(1, 1, Sand), Front).Thin();
        return number % 2 == 1 ? half.Flap(Front, White, 0, -0.7f, Outlines.Egg(0.4f, 0.24f)) : half;
    }
}
