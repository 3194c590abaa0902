using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Frog
{
    [Level(36, "frog", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Pine, 1.08f),
        .. Body,
        .. Ring(6, angle => Trimmings.Blade(Rose, 0.26f, 0.16f, 0.5f).Turn(48, 0).Around(angle, 0.02f, 0)).Move(0.3f, 0, 0.88f),
        Ball(0.06f).At(0.3f, 0.02f, 0.88f).Paint(Butter),
    ]);

    public static Block[] Body =>
    [
        Smooth(new(0.5f, 0), new(0.62f, 0.24f), new(0.5f, 0.6f)).At(0, 0.02f, 0).Paint(Leaf).Cover(new(1, 4, Leaf) { Inside = [Butter] })
            .Print(Side, 0, 0.26f, [Oval(Cream, 0, 0, 0.3f, 0.26f)]).Hides(Side, 0, 0.3f, Fly)
            .Each([150, 210], (body, side) => body.Flap(Side, Pine, 0, 0.28f, Outlines.Egg(0.32f, 0.24f), side)),
        Smooth(new(0.5f, 0), new(0.68f, 0.2f), new(0.66f, 0.44f), new(0.44f, 0.66f)).Squash(1.16f, 1, 0.9f).At(0, 0.635f, 0.04f).Paint(Leaf)
            .Cover(new(1, 3, Leaf) { Inside = [Mint] })
            .Face(Side, 0, 0.36f, [Stroke(Ink, 0.018f, Grin),
                .. Mirrored(Oval(Rose, 0.38f, -0.02f, 0.085f, 0.06f), Dot(Ink, 0.05f, 0.1f, 0.014f))]),
        Dome(0.5f, 0.15f).Squash(1.16f, 1, 0.9f).At(0, 1.27f, 0.04f).Paint(Leaf),
        .. Pair(side => Ball(0.27f).At(side * 0.34f, 1.26f, 0.1f).Paint(Leaf)
            .Print(Side, 0, 0.29f, [Dot(White, 0, 0, 0.18f), .. Faces.Eye(0, 0, 0.115f)], 8)),
        .. Pair(side => Bent(0.19f, 0.13f, new(side * 0.78f, 0.3f, 0.04f), new(side * 0.84f, 0.12f, -0.14f)).Paint(Leaf)),
        .. from side in new[] { -1, 1 }
           from toe in new[] { -0.14f, 0, 0.14f }
           select Bent(0.05f, 0.06f, new(side * 0.76f, 0.05f, 0.1f), new(side * 0.8f + toe, 0.05f, 0.46f)).Paint(Leaf),
    ];

    static Vector2[] Grin =>
        [new(-0.28f, 0.02f), new(-0.2f, -0.05f), new(-0.1f, -0.09f), new(0, -0.1f), new(0.1f, -0.09f), new(0.2f, -0.05f),
            new(0.28f, 0.02f)];

    static MarkRecipe[] Fly =>
        [.. Mirrored(Oval(Glass, 0.11f, 0.07f, 0.1f, 0.06f)), Oval(Coal, 0, 0, 0.07f, 0.1f), .. Mirrored(Dot(White, 0.03f, 0.05f, 0.022f))];
}
