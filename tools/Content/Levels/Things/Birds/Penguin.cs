using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Penguin
{
    [Level(26, "penguin", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Upright(0.16f, Polygon.Round(0.98f, 7)).At(0, -0.17f, 0).Paint(Glass),
        .. Bird,
        Ball(0.13f).At(-0.72f, -0.03f, 0.4f).Paint(White),
    ]);

    public static Block[] Bird =>
    [
        Smooth(new(0.48f, 0), new(0.65f, 0.26f), new(0.66f, 0.54f), new(0.58f, 0.8f)).At(0, 0.02f, 0)
            .Paint(Navy).Cover(new(1, 4, Navy) { Inside = [Sky] }).Print(Side, 0, 0.42f, [Oval(White, 0, 0, 0.42f, 0.42f)])
            .Each([85, 275], (body, side) => body.Flap(Side, Navy, 0, 0.4f, Outlines.Egg(0.36f, 0.6f), side))
            .Hides(Side, 0, 0.42f, Pictures.Minnow(Coral, 0.24f)),
        Hoop(0.58f, 0.085f).At(0, 0.91f, 0).Paint(Tomato), Tube(0.56f, 0.18f).At(0, 0.82f, 0).Paint(Tomato),
        Bent(0.08f, 0.1f, new(0.4f, 0.91f, -0.46f), new(0.76f, 0.98f, -0.6f), new(1.02f, 0.88f, -0.56f)).Paint(Tomato),
        Smooth(new(0.56f, 0), new(0.59f, 0.24f), new(0.5f, 0.56f), new(0.28f, 0.76f), new(0, 0.8f)).At(0, 1.005f, 0)
            .Paint(Navy).Cover(new(1, 3, Navy) { Inside = [Sky] }).Tip(Navy, 0.28f).Face(Side, 0, 0.38f, Face),
        .. Pair(side => Ball(0.19f, 0.36f).At(side * 0.26f, -0.02f, 0.7f).Paint(Honey)),
    ];

    static MarkRecipe[] Face =>
    [
        .. Mirrored(Oval(White, 0.17f, 0, 0.22f, 0.22f)), .. Faces.Eyes(0.18f, 0.075f), .. Faces.Cheeks(0.2f, 0.07f),
        .. Faces.Beak(Honey, 0.075f).At(0, -0.06f),
    ];
}
