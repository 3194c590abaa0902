using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Duck
{
    /// <summary>A duck floating in the bath.</summary>
    [Level(21, "duck", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Sea(1.08f),
        .. Bird,
        Ball(0.13f).At(0.82f, -0.04f, 0.4f).Paint(White), Ball(0.08f).At(0.66f, -0.03f, 0.62f).Paint(White),
        Ball(0.1f).At(-0.8f, -0.03f, 0.5f).Paint(White),
    ]);

    public static Block[] Bird =>
    [
        Smooth(new(0.54f, 0), new(0.7f, 0.26f), new(0.64f, 0.54f), new(0.42f, 0.72f)).Squash(1, 1, 1.15f).At(0, 0.02f, -0.08f)
            .Paint(Butter).Cover(new(1, 5, Butter) { Inside = [White] })
            .Each([80, 280], (body, side) => body.Flap(Side, Honey, 0, 0.36f, Outlines.Egg(0.56f, 0.32f), side)
                .Showing(Pictures.Scales(Butter, 2, 0.045f)))
            .Hides(Side, 0, 0.36f, [Oval(White, 0, 0, 0.15f, 0.2f), Dot(Sky, 0.05f, 0.06f, 0.03f), Dot(Sky, -0.05f, -0.06f, 0.04f)]),
        Smooth(new(0.36f, 0), new(0.54f, 0.22f), new(0.55f, 0.5f), new(0.4f, 0.8f), new(0.2f, 0.92f), new(0, 0.95f)).At(0, 0.76f, 0.06f)
            .Paint(Butter).Cover(new(1, 3, Butter) { Inside = [White] }).Tip(Butter, 0.28f)
            .Face(Side, 0, 0.48f, Face),
        Bent(0.06f, 0.1f, new(0, 0.5f, -0.7f), new(0, 0.56f, -1.12f)).Paint(Butter),
        .. new[] { -22, 0, 22 }.Select(angle => Trimmings.Blade(Butter, 0.56f, 0.3f, 0.6f).At(0, 0.52f, -1.08f).Turn(-42, 0, 1.6f * angle)),
    ];

    static MarkRecipe[] Face =>
    [
        .. Faces.Eyes(0.22f, 0.085f), .. Faces.Cheeks(0.26f, 0.08f, Salmon),
        Oval(Tomato, 0, -0.19f, 0.15f, 0.085f), Oval(Coral, 0, -0.14f, 0.2f, 0.075f), .. Mirrored(Dot(Cocoa, 0.045f, -0.11f, 0.012f)),
    ];
}
