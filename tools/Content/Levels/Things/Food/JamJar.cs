using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class JamJar
{
    /// <summary>A jam jar under a spotted cloth, with a berry that was left over.</summary>
    [Level(242, "jam jar", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Mint, 1.5f).Move(0.4f, 0, 0),
        Smooth(new(0.7f, 0), new(0.8f, 0.3f), new(0.8f, 1), new(0.66f, 1.36f)).Paint(Tomato).Cover(new(2, 4, Tomato) { Heights = [3, 1] })
            .Lined(Rose, Butter)
            .Face(Side, 0, 0.54f, [Patch(Cream, 0, 0, 0.7f, 0.56f), .. Faces.Happy(0.16f, 0.075f)])
            .Print(Side, 0, 1.16f, Pictures.Gleam(0.1f), -20)
            .Each([90, 180, 270], (jar, side) => jar.Hang(Side, Cream, 0, 0.76f, Ribbon, side))
            .Hides(Side, 0, 0.56f, Finds.Buzzer(0.24f), 180),
        Props.Tub(White, 0.92f, 0.32f, 0.7f, 6).At(0, 1.38f, 0).PrintAround(12, 0.16f, [Bar(Azure, 0, 0, 0.18f, 0.4f)]).Thin(),
        Hoop(0.7f, 0.05f).At(0, 1.76f, 0).Paint(Butter),
        Puck(0.72f, 0.24f).At(0, 1.71f, 0).Paint(White)
            .Print(Cap, 0, 0, Polygon.Round(0.42f, 7).Select(spot => Dot(Azure, spot.X, spot.Y, 0.1f))),
        .. Berry.Move(1.36f, 0, 0.6f),
    ]);

    static Hanging Ribbon => Hangings.Bow with { Tints = [Azure, White, Leaf] };

    static Block[] Berry =>
    [
        Smooth(new(0.14f, 0), new(0.34f, 0.3f), new(0.42f, 0.6f), new(0.26f, 0.82f)).Paint(Coral).Cover(new(1, 4, Coral)).Thin()
            .PrintAround(7, 0.56f, Strawberry.Seed).PrintAround(5, 0.3f, Strawberry.Seed),
        .. Ring(6, angle => Trimmings.Blade(Leaf, 0.4f, 0.24f).Turn(70, 0).Around(angle, 0.02f, 0.84f)), Tube(0.04f, 0.26f).At(0, 0.8f, 0)
        .Paint(Pine),
    ];
}
