using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlyingToaster
{
    /// <summary>A toaster that has grown wings, and lifts off from a cloud.</summary>
    [Level(247, "flying toaster", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Body.Varied(Pictures.Sun(0.3f), (Mint, Rose), (Tomato, Teal)).Lined(Butter, Sky),
        Props.Board(Vanilla, 0.9f, 0.66f).At(0, 1.21f, 0.28f).Paint(Toffee).Print(Front, 0, 0, Pictures.Heart(Tomato, 0.16f)),
        Props.Board(Vanilla, 0.9f, 0.96f).Cover(new(2, 2, Vanilla), Back).At(0, 1.21f, -0.28f).Paint(Toffee),
        .. Bodies.Both(Wing),
        .. Ring(7, angle => Ball(0.34f, 0.7f).Around(angle, 0.66f, -0.46f).Paint(White)), Ball(0.5f, 0.5f).At(0, -0.5f, 0).Paint(White),
    ]);

    /// <summary>The toaster, but with a lid over many small plates at its back, which are easy to free.</summary>
    static Block[] Body => [.. Toaster.Body.Select(block => block.TakesShells ? block.Lid(Mint, 3, 4, Back) : block)];

    static Block[] Wing(int side) =>
    [
        Rod(0.08f, new(side * 0.7f, 1.12f, 0), new(side * 1.06f, 1.34f, -0.04f)).Paint(White),
        Tails.Fin(White, Outlines.Egg(1.4f, 0.56f)).Cover(new(1, 3, White), Flanks).At(side * 1.44f, 1.86f, 0)
            .Turn(0, side * 54), Trimmings.Blade(White, 1.3f, 0.44f, 0.15f).At(side * 1.06f, 1.32f, -0.1f).Turn(0, -side * 60),
        Tails.Fin(Sky, Outlines.Egg(0.9f, 0.4f)).At(side * 1.52f, 1.32f, -0.05f).Turn(0, side * 8),
    ];
}
