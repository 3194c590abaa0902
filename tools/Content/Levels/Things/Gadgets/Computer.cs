using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Computer
{
    /// <summary>With a keyboard, a mouse and a tower.</summary>
    [Level(261, "computer", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Cuboid(2.7f, 0.1f, 2).At(0.3f, -0.105f, 0.3f).Paint(Lilac),
        Puck(0.4f, 0.08f).At(-0.2f, 0, -0.2f).Paint(Stone), Tube(0.14f, 0.4f).At(-0.2f, 0.06f, -0.2f).Paint(Slate),
        Cuboid(1.5f, 1.16f, 0.72f).At(-0.2f, 0.46f, -0.2f).Paint(Stone).Lid(White, 3, 3, Front).Cover(new(2, 2, White), Back)
            .Lined(Mint, Rose)
            .Print(Front, 0, 0, [Patch(Navy, 0, 0, 1.24f, 0.9f), Patch(Sky, 0, 0, 1.16f, 0.82f), .. Faces.Winking(0.24f, 0.1f)])
            .Flap(Back, Slate, 0, 0, Outlines.Box(0.5f, 0.3f)).Hides(Front, 0, 0, Finds.Cog(Teal, 0.36f)),
        Cuboid(0.6f, 1.3f, 0.9f).At(1.14f, 0, -0.14f).Paint(Stone).Cover(new(2, 1, Teal), Front, Back, Right).Lined(Butter, Cream)
            .Flap(Front, White, 0, 0.32f, Outlines.Box(0.38f, 0.22f)).Disc(Front, Tomato, 0, -0.32f, 0.13f),
        Cuboid(1.5f, 0.12f, 0.6f).At(-0.14f, 0.08f, 0.84f).Turn(16, 0).Paint(Stone).Cover(new(1, 1, White), Top).Thin()
            .Print(Top, 0, 0, Keys),
        Dome(0.18f, 0.18f).Squash(1, 1, 1.4f).At(1.06f, 0, 0.94f).Paint(Coral),
        Rod(0.02f, new(1.06f, 0.03f, 0.72f), new(0.86f, 0.03f, 0.56f), new(0.72f, 0.03f, 0.2f)).Paint(Coal),
    ]);

    static MarkRecipe[] Keys =>
        [.. new[] { 0.16f, 0.01f }.SelectMany(y => Row(7, 0.16f, Bar(Slate, 0, y, 0.12f, 0.11f))), Bar(Coral, 0, -0.15f, 0.7f, 0.11f)];
}
