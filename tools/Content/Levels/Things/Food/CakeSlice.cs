using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CakeSlice
{
    /// <summary>A slice of cake, whose layers can be counted.</summary>
    [Level(105, "slice of cake", Scale = 1.35f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(White, 1.5f),
        Layer(Cocoa, 0.4f).At(0, 0, 0).Flap(2, Butter, 0, 0, Outlines.Egg(0.44f, 0.24f)),
        Layer(Rose, 0.3f).At(0, 0.42f, 0),
        Layer(Cocoa, 0.62f).At(0, 0.74f, 0).Cover(new(1, 1, Toffee), 0).Lined(Cream, Mint).Face(0, 0.2f, 0, Faces.Winking(0.2f, 0.085f))
            .Flap(1, Cream, 0, 0, Outlines.Egg(0.44f, 0.28f)).Flap(2, Cream, 0, 0, Outlines.Egg(0.44f, 0.28f))
            .Hides(2, 0, 0, Pictures.Flower(Rose, Butter, 0.18f)),
        Upright(0.1f, [.. Wedge.Select(corner => 1.08f * corner)]).At(0, 1.38f, 0).Paint(Cream),
        .. new[] { -0.5f, -0.2f, 0.1f, 0.4f }.Select(z => Ball(0.16f).At(0.92f, 1.44f, z).Paint(White)),
        Smooth(new(0.26f, 0), new(0.34f, 0.16f), new(0.24f, 0.46f), new(0, 0.62f)).At(0.3f, 1.49f, 0.06f).Paint(Tomato)
            .Cover(new(1, 3, Tomato)).Tip(Tomato, 0.2f).PrintAround(7, 0.22f, Pictures.Drop(Butter, 0.035f)).Thin(),
        Trimmings.Blade(Leaf, 0.46f, 0.26f).At(-0.1f, 1.48f, 0.2f).Turn(0, 50),
        Rod(0.045f, new(-0.8f, 0.04f, 0.86f), new(0.3f, 0.04f, 1.08f)).Paint(Stone), Cuboid(0.08f, 0.05f, 0.26f).At(0.34f, 0.01f, 1.08f)
            .Paint(Stone),
        .. new[] { 0.98f, 1.08f, 1.18f }.Select(z => Rod(0.025f, new(0.36f, 0.04f, z), new(0.7f, 0.05f, z + 0.02f)).Paint(Stone)),
    ]);

    static Vector2[] Wedge => [new(-1.4f, -0.1f), new(0.96f, -0.74f), new(0.96f, 0.86f)];

    static Block Layer(Tint sponge, float height) =>
        Upright(height, Wedge).Paint(sponge).Cover(new(1, 2, sponge), 0, 2).Cover(new(1, 2, Cream), 1).Lined(Butter, Salmon)
            ;
}
