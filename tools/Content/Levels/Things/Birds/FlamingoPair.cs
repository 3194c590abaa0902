using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlamingoPair
{
    /// <summary>Their necks make a heart.</summary>
    [Level(298, "two flamingos", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1).Squash(1.7f, 1, 0.8f),
        .. Bird(-1, Salmon), .. Bird(1, Rose),
    ]);

    static Block[] Bird(int side, Tint plumage) =>
    [
        .. Pair(leg => Rod(0.045f, new(side * 0.9f + leg * 0.12f, 0, 0), new(side * 0.9f + leg * 0.08f, 0.72f, 0)).Paint(Coral)),
        Bodies.Rump(new(1, 6, plumage), 0.5f, 0.76f).At(side * 0.92f, 0.7f, 0).Lined(White, Butter)
            .Each([0, 180], (body, angle) => body.Flap(Side, Tomato, 0, 0.34f, Outlines.Egg(0.56f, 0.32f), angle)
                .Showing(Pictures.Scales(Rose, 3, 0.05f)).Hides(Side, 0, 0.36f, Pictures.Heart(Tomato, 0.18f), angle)),
        .. new[] { 50, 78 }.Select(lean => Trimmings.Blade(Coral, 0.44f, 0.24f, 0.6f).At(side * 1.56f, 1.04f, 0).Turn(0, -side * lean)),
        Bent(0.12f, 0.1f, new(side * 0.22f, 1.04f, 0), new(side * 0.16f, 1.3f, 0), new(side * 0.66f, 1.8f, 0), new(side * 0.8f, 2.16f, 0))
            .Paint(plumage),
        Bodies.Head(plumage, White, 0.6f, [.. Faces.Eye(0, 0.04f, 0.15f), Oval(Tomato, side * 0.16f, -0.2f, 0.1f, 0.06f)])
            .At(side * 0.76f, 2.22f, 0),
        Bent(0.13f, 0.11f, new(side * 0.3f, 2.46f, 0), new(side * 0.2f, 2.42f, 0)).Paint(Cream),
        Bent(0.11f, 0.035f, new(side * 0.18f, 2.41f, 0), new(side * 0.08f, 2.28f, 0), new(side * 0.04f, 2.08f, 0)).Paint(Coal),
    ];
}
