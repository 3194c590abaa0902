using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Hen
{
    /// <summary>A hen on her nest, with an egg in front of her.</summary>
    [Level(69, "hen", Scale = 1.1f)]
    public static Thing Plain() => new([.. Nest, .. Bird, Ball(0.16f, 1.25f).At(0.46f, 0.37f, 0.76f).Paint(White)]);

    public static Block[] Nest =>
    [
        Tube(0.8f, 0.38f, 0.98f).Paint(Sand).Cover(new(1, 8, Toffee)).Lined(Butter)
            .PrintAround(16, 0.19f, [Stroke(Sand, 0.018f, new(-0.1f, -0.1f), new(0.1f, 0.1f))]),
    ];

    public static Block[] Bird =>
    [
        Bodies.Seated(new(1, 5, Cream), 0.7f, 0.72f).At(0, 0.39f, -0.06f).Lined(Peach).Print(Side, 0, 0.4f, Pictures.Scales(Sand, 3, 0.07f))
            .Flaps(Sand, 0.38f, Outlines.Egg(0.58f, 0.38f), 72, 288).Hides(Side, 0, 0.36f, Pictures.Chick(Butter, 0.22f)),
        .. Head,
        .. new[] { -30, 0, 30 }.Select(lean => Trimmings.Blade(lean == 0 ? Tomato : Toffee, 1.3f, 0.44f).At(0, 0.42f, -0.8f)
            .Turn(-32, lean)),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(Cream, Peach, 0.95f, Face).At(0, 1.145f, -0.06f),
        .. new[] { -38, 0, 38 }.Select(lean => Bent(0.07f, 0.13f, new(0, 0, 0), new(0, 0.26f, 0)).At(0, 2.03f, -0.06f).Turn(0, lean)
            .Paint(Tomato)),
    ];

    public static MarkRecipe[] Face =>
        [.. Faces.Eyes(0.23f, 0.088f), .. Mirrored(Oval(Tomato, 0.04f, -0.22f, 0.05f, 0.075f)), .. Faces.Beak(Honey, 0.1f)
            .At(0, -0.04f), .. Faces.Cheeks(0.24f, 0.085f)];
}
