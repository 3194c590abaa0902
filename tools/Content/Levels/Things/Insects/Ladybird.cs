using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Ladybird
{
    /// <summary>A ladybird on a leaf. The dots on its wings are plates.</summary>
    [Level(84, "ladybird", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 1.15f).Squash(1, 1, 1.3f).Move(0, 0, 0.2f),
        .. Shell,
        .. Head,
        .. from side in new[] { -1, 1 }
           from z in new[] { -0.6f, -0.2f, 0.2f }
           select Rod(0.055f, new(side * 0.7f, 0.14f, z), new(side * 1.04f, 0.05f, 1.2f * z + 0.04f)).Paint(Coal),
    ]);

    public static Block[] Shell =>
    [
        Puck(0.86f, 0.14f).At(0, 0.1f, -0.2f).Paint(Coal),
        Dome(0.9f, 1.06f).At(0, 0.25f, -0.2f).Paint(Tomato).Cover(new(2, 6, Tomato)).Tip(Tomato, 0.34f).Lined(Butter)
            .Disc(Cap, Coal, 0, 0, 0.18f)
            .Flaps(Coal, 0.3f, Outlines.Egg(0.36f, 0.34f), 62, 120, 180, 240, 298)
            .Each([30, 90, 150, 210, 270, 330], (wings, angle) => wings.Disc(Side, Coal, 0, 0.76f, 0.14f, angle))
            .Each([10, 130, 190, 250, 310], (back, angle) => back.Hides(Side, 0, 0.56f, [Dot(Coal, 0, 0, 0.14f)], angle))
            .Hides(Side, 0, 0.46f, Pictures.Flower(Leaf, Pine, 0.24f), 70),
    ];

    public static Block[] Head =>
    [
        Rod(0.12f, new(0, 0.12f, 0.5f), new(0, 0.12f, 1.1f)).Paint(Coal),
        Bodies.Head(Coal, Slate, 0.74f, [Oval(Cream, 0, 0.03f, 0.4f, 0.21f), .. Faces.Happy(0.19f, 0.09f).At(0, 0.04f)]).At(0, 0.24f, 1.2f),
        .. Bodies.Both(side => Bodies.Feeler(Coal, Tomato, new(side * 0.25f, 0.82f, 1.34f), new(side * 0.24f, 0.4f, 0.06f))),
    ];
}
