using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Saucer
{
    /// <summary>A saucer that has landed, with its pilot looking out of the dome.</summary>
    [Level(58, "saucer", Scale = 1.1f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Craft,
        .. Ring(3, angle => Rod(0.05f, new(0, 0.56f, 0.76f), new(0, 0.06f, 0.98f)).Paint(Stone).Swivel(angle + 90)),
        .. Ring(3, angle => Dome(0.18f, 0.12f).Around(angle + 90, 0.98f, 0).Paint(Plum)),
    ]);

    public static Block[] Craft =>
    [
        Tube(0.6f, 0.3f, 1.14f).At(0, 0.44f, 0).Paint(Slate).Cover(new(1, 4, Slate)).Thin().Print(Foot, 0, 0, [Dot(Butter, 0, 0, 0.4f)]),
        Tube(1.2f, 0.26f).At(0, 0.75f, 0).Paint(Stone).Cover(new(1, 7, Plum)).Lined(Butter, Sky)
            .PrintAround(16, 0.13f, [Oval(Butter, 0, 0, 0.1f, 0.065f)]),
        Tube(1.16f, 0.26f, 0.68f).At(0, 1.02f, 0).Paint(Stone).Cover(new(1, 6, Stone)).Thin()
            .Flaps(Coral, 0.13f, Outlines.Egg(0.36f, 0.22f), 0, 60, 120, 180, 240, 300),
        Smooth(new(0.6f, 0), new(0.6f, 0.3f), new(0.44f, 0.62f), new(0, 0.8f)).At(0, 1.29f, 0).Paint(Mint).Cover(new(1, 3, Glass))
            .Tip(Glass, 0.26f).Lined(Mint, White)
            .Face(Side, 0, 0.3f, [Oval(Leaf, 0, 0, 0.3f, 0.23f), .. Faces.Amazed(0.13f, 0.07f, Mint).At(0, 0.03f)], 15),
        .. Bodies.Feeler(Slate, Tomato, new(0, 2.06f, 0), new(0.06f, 0.34f, 0)),
    ];
}
