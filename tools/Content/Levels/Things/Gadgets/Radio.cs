using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Radio
{
    [Level(38, "radio")]
    public static Thing Plain() => new(
    [
        .. Box,
        Rod(0.06f, new(-0.6f, 1.26f, 0), new(-0.54f, 1.56f, 0), new(-0.1f, 1.62f, 0), new(0.3f, 1.56f, 0), new(0.36f, 1.26f, 0))
            .Paint(Cocoa),
        Rod(0.022f, new(0.72f, 1.26f, -0.16f), new(1.02f, 2, -0.16f)).Paint(Stone), Ball(0.08f).At(1.03f, 1.96f, -0.16f).Paint(Tomato),
        Puck(0.11f, 0.1f).At(0.66f, 1.26f, 0.16f).Paint(Teal),
        .. Four((x, z) => Puck(0.11f, 0.1f).At(x * 0.72f, 0, z * 0.22f).Paint(Cocoa)),
    ]);

    public static Block[] Box =>
    [
        Cuboid(1.9f, 1.16f, 0.76f).At(0, 0.1f, 0).Paint(Sand).Cover(new(1, 2, Coral) { Inside = [Cream] }, Front)
            .Cover(new(2, 3, Coral) { Inside = [Cream] }, Back).Cover(new(2, 1, Coral) { Inside = [Cream] }, Left, Right)
            .Disc(Front, Sand, -0.46f, 0, 0.4f).Showing(Speaker).Print(Front, 0.48f, 0.24f, Scale)
            .Flap(Front, Butter, 0.48f, -0.24f, Outlines.Egg(0.56f, 0.26f))
            .Flap(Back, Sand, 0, -0.1f, Outlines.Box(0.6f, 0.36f)).Showing(Row(3, 0.08f, Bar(Toffee, 0, 0, 0.025f, 0.2f)))
            .Hides(Front, 0, 0, [.. Row(3, 0.5f, Pictures.Cub(Cocoa, 0.2f)).At(0, -0.2f), .. Row(2, 0.5f, Pictures.Notes(Navy, 0.14f))
                .At(0, 0.24f)]),
    ];

    static MarkRecipe[] Speaker =>
        [.. new[] { -0.24f, -0.12f, 0, 0.12f, 0.24f }.Select(y => (Y: y, Half: MathF.Sqrt(0.1f - y * y)))
            .Select(slot => Stroke(Cocoa, 0.022f, new(-slot.Half, slot.Y), new(slot.Half, slot.Y)))];

    static MarkRecipe[] Scale =>
        [Patch(Cream, 0, 0, 0.68f, 0.3f), .. Row(7, 0.08f, Bar(Slate, 0, 0, 0.014f, 0.12f)), Bar(Tomato, 0.12f, 0, 0.03f, 0.24f)];
}
