using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Flamingo
{
    /// <summary>A flamingo on one leg in its pond.</summary>
    [Level(94, "flamingo", Scale = 1.2f)]
    public static Thing Plain() => new(
    [
        .. Pond,
        .. Legs,
        .. Bird,
        .. new[] { -14, 8 }.Select(lean => Trimmings.Blade(Pine, 0.56f, 0.12f).At(-0.56f, 0, 0.3f).Turn(0, lean)),
    ]);

    public static Block[] Pond =>
    [
        Tube(0.84f, 0.3f).At(0, -0.3f, 0).Paint(Sky).Cover(new(1, 6, Teal)).Lined(Sand)
            .PrintAround(6, 0.15f, Pictures.Minnow(White, 0.11f)),
    ];

    public static Block[] Legs =>
    [
        Rod(0.05f, new(0, 0, 0), new(0, 0.74f, 0)).Paint(Coral), Rod(0.045f, new(0.14f, 0.72f, 0.1f), new(0.42f, 0.46f, 0.1f)).Paint(Coral),
        Rod(0.045f, new(0.42f, 0.46f, 0.1f), new(-0.14f, 0.34f, 0.1f)).Paint(Coral),
    ];

    /// <summary>The body. A tint for each column keeps all six columns, so that tail and neck stand on seams.</summary>
    public static Block[] Trunk =>
    [
        Bodies.Rump(new(1, 6, Rose, Rose) { IsPillared = true }, 0.56f, 0.84f).At(-0.08f, 0.72f, 0).Lined(White)
            .Each([0, 180], (body, side) => body.Flap(Side, Coral, 0, 0.38f, Outlines.Egg(0.66f, 0.38f), side)
                .Showing(Pictures.Scales(Rose, 3, 0.06f))
                .Hides(Side, 0, 0.4f, Finds.Spiral(Tomato, 0.16f, 0.03f), side)),
        .. new[] { 58, 84 }.Select(lean => Trimmings.Blade(Coral, 0.52f, 0.26f, 0.6f).At(-0.78f, 1.1f, 0).Turn(0, lean)),
    ];

    public static Block[] Bird =>
    [
        .. Trunk,
        Bent(0.13f, 0.1f, new(0.68f, 1.06f, 0), new(0.96f, 1.32f, 0), new(0.8f, 1.72f, 0), new(0.6f, 2.06f, 0)).Paint(Rose),
        Bodies.Head(Rose, Peach, 0.6f, [.. Faces.Eye(0, 0.04f, 0.15f), Oval(Coral, -0.16f, -0.2f, 0.1f, 0.06f)]).At(0.62f, 2.12f, 0),
        Bent(0.13f, 0.11f, new(1.1f, 2.36f, 0), new(1.26f, 2.32f, 0))
            .Paint(Cream), Bent(0.112f, 0.035f, new(1.28f, 2.31f, 0), new(1.38f, 2.2f, 0), new(1.38f, 2.02f, 0)).Paint(Coal),
    ];
}
