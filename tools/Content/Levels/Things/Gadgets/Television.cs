using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Television
{
    /// <summary>A television with the test card behind its screen.</summary>
    [Level(62, "television")]
    public static Thing Plain() => new(
    [
        .. Set,
        Dome(0.24f, 0.18f).At(0, 1.6f, 0).Paint(Slate),
        .. Bodies.Both(side => Bodies.Feeler(Stone, Tomato, new(side * 0.04f, 1.72f, 0), new(side * 0.5f, 0.56f, 0))),
        .. Four((x, z) => Bent(0.08f, 0.05f, new(x * 0.66f, 0.28f, z * 0.3f), new(x * 0.8f, 0.02f, z * 0.38f)).Paint(Cocoa)),
    ]);

    public static Block[] Set =>
    [
        Cuboid(1.5f, 1.26f, 1).At(-0.22f, 0.34f, 0).Paint(Toffee).Lid(Cream, 3, 3, Front).Lid(Toffee, 2, 3, Back)
            .Cover(new(2, 1, Toffee), Left).Lined(Sky)
            .Print(Front, 0, 0, [Patch(Teal, 0, 0, 1.28f, 1.04f), Patch(Glass, 0, 0, 1.18f, 0.94f), .. Faces.Laughing(0.24f, 0.11f),
                .. Pictures.Gleam(0.13f).At(-0.38f, 0.28f)])
            .Print(Back, 0, 0.38f, Row(8, 0.12f, Bar(Cocoa, 0, 0, 0.04f, 0.24f)))
            .Flap(Back, Slate, 0, 0, Outlines.Box(0.6f, 0.34f)).Flap(Left, Cream, 0, 0.2f, Outlines.Egg(0.46f, 0.24f))
            .Hides(Front, 0, 0, TestCard),
        Cuboid(0.5f, 1.26f, 1).At(0.8f, 0.34f, 0).Paint(Toffee).Cover(new(1, 1, Toffee), Flanks).Cover(new(2, 1, Toffee), Right)
            .Lined(Butter)
            .Disc(Front, Coral, 0, 0.34f, 0.16f).Disc(Front, Butter, 0, -0.04f, 0.16f)
            .Print(Front, 0, -0.4f, Row(3, 0.09f, Bar(Cocoa, 0, 0, 0.035f, 0.24f))),
    ];

    public static MarkRecipe[] TestCard =>
        [.. new[] { White, Butter, Teal, Leaf, Rose, Tomato, Azure }.Select((tint, i) => Bar(tint, 0.16f * (i - 3), 0, 0.16f, 0.9f))];
}
