using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Computer
{
    /// <summary>A computer with its screen on top of its case, and with a mouse that has ears.</summary>
    [Level(261, "computer", Scale = 1.05f, Colors = 8)]
    public static Thing Variant() => new(
    [
        Upright(0.08f, Outlines.Rounded(2.3f, 2.2f, 0.3f)).At(0.06f, -0.085f, 0.5f).Paint(Lilac),
        Cuboid(1.9f, 0.46f, 1.05f).At(0, 0, 0).Paint(Stone).Cover(new(1, 2, Teal), Flanks).Cover(new(1, 1, Teal), Ends).Lined(Butter, Cream)
            .Flap(Front, White, 0.48f, 0.04f, Outlines.Box(0.6f, 0.2f)).Showing([Bar(Slate, 0, 0, 0.2f, 0.03f)])
            .Disc(Front, Tomato, -0.7f, 0, 0.11f)
            .Print(Back, 0.46f, 0, Row(5, 0.1f, Bar(Slate, 0, 0, 0.035f, 0.24f))),
        Puck(0.44f, 0.14f).At(0, 0.44f, -0.04f).Paint(Slate),
        Cuboid(1.56f, 1.2f, 0.86f).At(0, 0.58f, -0.04f).Paint(Stone).Lid(White, 3, 3, Front).Cover(new(2, 2, White), Back)
            .Cover(new(1, 1, White), Ends).Lined(Mint, Rose)
            .Print(Front, 0, 0, [Patch(Navy, 0, 0, 1.28f, 0.94f), Patch(Sky, 0, 0, 1.2f, 0.86f), .. Faces.Winking(0.24f, 0.1f)])
            .Flap(Back, Slate, 0, 0, Outlines.Box(0.5f, 0.3f)).Hides(Front, 0, 0, Finds.Cog(Teal, 0.36f)),
        Cuboid(1.5f, 0.14f, 0.54f).At(-0.2f, 0.04f, 1.27f).Turn(9, 0).Paint(Stone).Cover(new(1, 1, White), Top).Thin()
            .Print(Top, 0, 0, Keys),
        .. Mouse.Move(0.9f, 0, 1.2f),
    ]);

    static Block[] Mouse =>
    [
        Dome(0.2f, 0.22f).Squash(1, 1, 1.4f).Paint(Coral).Print(Side, 0, 0.12f, Faces.Eyes(0.075f, 0.036f)),
        Ball(0.035f).At(0, 0.03f, 0.27f).Paint(Ink),
        .. Pair(side => Puck(0.1f, 0.05f).Along(Axis.Front).At(side * 0.14f, 0.24f, 0).Paint(Salmon)),
        Rod(0.024f, new(0, 0.04f, -0.24f), new(0.1f, 0.03f, -0.36f), new(-0.04f, 0.03f, -0.46f)).Paint(Coral),
    ];

    static MarkRecipe[] Keys =>
        [.. new[] { 0.16f, 0.01f }.SelectMany(y => Row(7, 0.17f, Bar(Slate, 0, y, 0.13f, 0.11f))), Bar(Coral, 0, -0.15f, 0.7f, 0.11f)];
}
