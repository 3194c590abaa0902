using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Yurt
{
    /// <summary>A yurt: a round felt tent, with a stove inside.</summary>
    [Level(264, "yurt", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. Grounds.Lawn(1.5f),
        Tube(1.08f, 0.8f).Paint(Sand).Cover(new(1, 9, White)).Lined(Coral, Butter).PrintAround(14, 0.64f, Border)
            .Plate(Side, Tomato, 0, 0.36f, Outlines.Box(0.56f, 0.66f)).Flap(Side, Honey, 0, 0.38f, Outlines.Egg(0.34f, 0.3f)).OnTop()
            .Each([60, 240], (felt, side) => felt.Hang(Side, Azure, 0, 0.56f, Hangings.Lantern, side))
            .Hides(Side, 0, 0.4f, Pictures.Flame(0.26f)),
        Puck(1.18f, 0.08f).At(0, 0.81f, 0).Paint(Tomato),
        Smooth(new(1.1f, 0), new(0.76f, 0.34f), new(0.32f, 0.56f)).At(0, 0.9f, 0).Paint(Sand).Cover(new(1, 8, Cream)).Lined(Sky, Mint)
            .PrintAround(8, 0.3f, Finds.Spiral(Azure, 0.17f, 0.022f)),
        Trimmings.Crown(Tomato, 0.32f).At(0, 1.465f, 0), Tube(0.09f, 0.42f).At(0.1f, 1.54f, 0).Paint(Slate),
        .. Trimmings.Steam(0.1f, 1.96f, 0),
    ]);

    static MarkRecipe[] Border => [Bar(Azure, 0, 0, 0.52f, 0.2f), .. Row(2, 0.25f, Shape(White, Polygon.Round(0.075f, 4)))];
}
