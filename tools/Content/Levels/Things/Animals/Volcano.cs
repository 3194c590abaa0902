using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Volcano
{
    /// <summary>An erupting volcano, which a young dinosaur has come to watch.</summary>
    [Level(290, "volcano", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.2f).Squash(1.45f, 1, 1.2f).Move(0, 0, 0.1f),
        .. Mountain.Move(-0.54f, 0, -0.3f),
        .. Youngster.Move(0.82f, 0, 0.72f),
    ]);

    static Block[] Mountain =>
    [
        Tube(1.04f, 1.6f, 0.42f).Paint(Cocoa).Cover(new(2, 5, Cocoa)).Lined(Honey, Tomato)
            .PrintAround(5, 1.5f, [Bar(Tomato, 0, 0.04f, 0.7f, 0.3f), Stroke(Tomato, 0.09f, new(0, 0), new(0, -0.5f)),
                Stroke(Tomato, 0.07f, new(0.24f, 0), new(0.26f, -0.22f))])
            .Flaps(Slate, 0.4f, Outlines.Egg(0.4f, 0.28f), 190, 310).Hides(Side, 0, 0.6f, Pictures.Flame(0.3f)),
        Hoop(0.4f, 0.1f).At(0, 1.66f, 0).Paint(Tomato),
        .. new[] { -32, 0, 32 }.Select(lean => Trimmings.Blade(lean == 0 ? Butter : Honey, 0.76f, 0.34f, 1).At(0, 1.6f, 0).Turn(0, lean)),
        .. Trimmings.Steam(0, 2.3f, 0),
    ];

    static Block[] Youngster =>
    [
        .. Bodies.Legs(Azure, Cream, new(0.26f, 0.16f), 0.11f, 0.22f),
        Bodies.Rump(new(1, 6, Azure, Azure) { IsPillared = true }, 0.42f, 0.6f).At(0, 0.22f, 0).Lined(Sky, Mint)
            .PrintAround(6, 0.34f, [Dot(Sky, 0, 0, 0.07f)]),
        Bent(0.15f, 0.12f, new(0.54f, 0.5f, 0), new(0.66f, 0.86f, 0), new(0.56f, 1.2f, 0)).Paint(Azure),
        Bodies.Head(Azure, Butter, 0.7f, Faces.Amazed(0.21f, 0.1f)).At(0.56f, 1.3f, 0),
        .. new[] { -30, -4, 22 }.Select(lean => Tube(0.11f, 0.24f, 0.02f).At(0, 0.64f, 0).Lean(-lean).Move(0, 0.2f, 0).Paint(Butter)),
        Bent(0.14f, 0.04f, new(-0.56f, 0.36f, 0.06f), new(-0.86f, 0.26f, 0.2f), new(-1.12f, 0.44f, 0.3f)).Paint(Azure),
    ];
}
