using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Octopus
{
    /// <summary>An octopus on its rock.</summary>
    [Level(74, "octopus", Scale = 1.1f)]
    public static Thing Plain() => new([.. Rock, .. Body, .. Arms]);

    public static Block[] Rock =>
    [
        Tube(0.78f, 0.44f, 0.62f).At(0, -0.45f, 0).Paint(Stone).Cover(new(1, 6, Stone)).Lined(Teal), Grounds.Mat(Sand, 1.1f)
            .Move(0, -0.45f, 0),
    ];

    public static Block[] Body =>
    [
        Tube(0.5f, 0.26f).Paint(Plum),
        Smooth(new(0.54f, 0), new(0.76f, 0.34f), new(0.8f, 0.76f), new(0.54f, 1.2f), new(0, 1.38f)).At(0, 0.27f, 0).Paint(Plum)
            .Cover(new(2, 5, Plum) { Heights = [1.6f, 1] }).Tip(Plum, 0.34f).Lined(Rose).Face(Side, 0, 0.46f, Faces.Amazed(0.2f, 0.09f))
            .PrintAround(7, 1.02f, [Dot(Lilac, 0, 0, 0.09f)]).Flaps(Lilac, 0.56f, Outlines.Egg(0.38f, 0.3f), 72, 180, 288)
            .Hides(Side, 0, 0.7f, Pictures.Heart(Tomato, 0.26f), 180),
    ];

    public static Block[] Arms =>
    [
        .. Ring(8, angle => Bent(0.17f, 0.06f, new(0, 0.12f, 0.46f), new(0, 0.1f, 0.88f), new(0, -0.02f, 1.2f), new(0, 0.16f, 1.44f),
            new(0, 0.4f, 1.34f)).Paint(Plum).Swivel(angle)),
        .. Ring(8, angle => Ball(0.08f).Around(angle, 1.33f, 0.34f).Paint(Rose)),
    ];
}
