using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Doughnut
{
    /// <summary>It stands on its edge. Its ring is made of eight pieces.</summary>
    [Level(53, "doughnut")]
    public static Thing Plain() => new([Grounds.Dish(Sky, 0.95f).Move(0, -0.16f, 0), .. Dough]);

    public static Block[] Dough =>
    [
        Hoop(0.98f, 0.23f).Turn(90, 0).At(0, 1.04f, 0).Paint(Sand), Hoop(0.44f, 0.2f).Turn(90, 0).At(0, 1.04f, 0).Paint(Sand),
        Hoop(1.05f, 0.085f).Turn(90, 0).At(0, 1.04f, 0.22f).Paint(Rose),
        .. Enumerable.Range(0, 8).Select(i => Piece(i).At(0, 1.04f, 0).Turn(0, 45 * i)),
    ];

    static Block Piece(int number)
    {
        var piece = Pulled(0.68f, new(-0.4f, -0.99f), new(0, -1.04f), new(0.4f, -0.99f), new(0.14f, -0.36f), new(-0.14f, -0.36f))
            .Paint(Sand)
            .Cover(new(1, 1, Rose), Front).Cover(new(1, 1, Sand), Back).Lined(Cream)
            .Print(Front, 0, -0.74f, Pictures.Strewn(6, 0.2f, White, Azure, Butter)).Hides(Front, 0, -0.72f, Pictures.Heart(Tomato, 0.14f));
        return number % 2 == 1 ? piece.Flap(Back, White, 0, -0.78f, Outlines.Egg(0.38f, 0.22f)) : piece;
    }
}
