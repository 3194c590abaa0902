using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SewingMachine
{
    /// <summary>A sewing machine hemming a cloth.</summary>
    [Level(92, "sewing machine", Scale = 1.1f)]
    public static Thing Plain() => new([.. Machine]);

    public static Block[] Machine =>
    [
        Cuboid(2.1f, 0.36f, 1.06f).At(0, 0, 0).Paint(Cream).Cover(new(1, 3, Toffee), Flanks).Cover(new(1, 1, Toffee), Ends).Lined(Butter),
        Cuboid(0.62f, 0.72f, 0.62f).At(0.56f, 0.37f, 0).Paint(Teal).Cover(new(1, 1, Teal), Walls).Lined(Rose)
            .Pile(Front, 0, 0, 0.26f, Butter, Coral)
            .Flap(Back, Butter, 0, 0, Outlines.Egg(0.4f, 0.26f)),
        Cuboid(1.72f, 0.52f, 0.62f).At(0.01f, 1.11f, 0).Paint(Teal).Lid(Teal, 1, 4, Flanks).Cover(new(1, 1, Teal), Left).Lined(Rose)
            .Each(Flanks, (arm, side) => arm.Print(side, 0, 0, Mirrored(Pictures.Flower(White, Butter, 0.12f).At(0.5f, 0)))
                .Flap(side, Butter, 0, 0, Outlines.Egg(0.52f, 0.26f)).Hides(side, 0, 0, Row(3, 0.42f, Button))),
        Cuboid(0.36f, 0.24f, 0.44f).At(-0.64f, 0.87f, 0).Paint(Teal), Rod(0.025f, new(-0.64f, 0.9f, 0), new(-0.64f, 0.42f, 0)).Paint(Slate),
        Cuboid(0.24f, 0.04f, 0.16f).At(-0.64f, 0.4f, 0).Paint(Stone),
        Cuboid(0.86f, 0.035f, 0.9f).At(-0.54f, 0.36f, 0).Paint(Rose)
            .Print(Top, -0.1f, 0, [.. new[] { 0.16f, 0.3f, -0.16f, -0.3f }.Select(y => Bar(White, 0, y, 0.03f, 0.08f))]),
        Puck(0.38f, 0.16f).Along(Axis.Right).At(0.96f, 1.42f, 0).Paint(Stone)
            .Pile(Cap, 0, 0, 0.33f, White, Slate, Butter), Rod(0.1f, new(0.84f, 1.42f, 0), new(0.98f, 1.42f, 0)).Paint(Slate),
        Tube(0.14f, 0.36f).At(0.36f, 1.63f, 0)
            .Paint(Tomato), .. new[] { 1.63f, 1.97f }.Select(y => Puck(0.2f, 0.06f).At(0.36f, y, 0).Paint(Sand)),
        Rod(0.016f, new(0.24f, 1.86f, 0), new(-0.62f, 1.8f, 0)).Paint(Tomato), Rod(0.035f, new(-0.64f, 1.63f, 0), new(-0.64f, 1.84f, 0))
            .Paint(Stone),
    ];

    static MarkRecipe[] Button =>
        [Dot(Butter, 0, 0, 0.13f), .. Mirrored(Dot(Cocoa, 0.04f, 0.04f, 0.02f), Dot(Cocoa, 0.04f, -0.04f, 0.02f))];
}
