using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Camera
{
    [Level(15, "camera")]
    public static Thing Plain() => new(
    [
        .. Body,
        Rod(0.04f, new(-0.8f, 1.08f, 0), new(-0.84f, 1.4f, -0.06f), new(-0.5f, 1.72f, -0.12f), new(0, 1.8f, -0.14f),
            new(0.5f, 1.72f, -0.12f), new(0.84f, 1.4f, -0.06f), new(0.8f, 1.08f, 0)).Paint(Coral),
    ]);

    public static Block[] Body =>
    [
        Cuboid(1.7f, 0.76f, 0.68f).At(0, 0, 0).Paint(Teal).Cover(new(1, 3, Teal) { Inside = [Butter] }, Front, Back)
            .Cover(new(1, 1, Teal) { Inside = [Butter] }, Left, Right)
            .Flap(Back, Glass, 0, 0, Outlines.Box(0.66f, 0.42f)).Showing(Pictures.Gleam(0.14f))
            .Flap(Right, Cream, 0, 0, Outlines.Box(0.34f, 0.26f))
            .Hides(Back, 0, 0, Photo),
        Cuboid(1.7f, 0.3f, 0.68f).At(0, 0.78f, 0).Paint(Cream).Cover(new(1, 2, Cream) { Inside = [Coral] }, Front, Back)
            .Cover(new(1, 1, Cream) { Inside = [Coral] }, Left, Right)
            .Print(Front, 0.56f, 0, [Patch(Honey, 0, 0, 0.3f, 0.16f), .. Pictures.Gleam(0.06f)])
            .Print(Front, -0.6f, 0, [Dot(Tomato, 0, 0, 0.055f)]),
        Tube(0.26f, 0.42f).Along(Axis.Front).At(0, 0.38f, 0.24f).Paint(Stone),
        Puck(0.42f, 0.2f).Along(Axis.Front).At(0, 0.38f, 0.56f).Paint(Coal)
            .Print(Cap, 0, 0, [Dot(White, 0, 0, 0.34f), Dot(Azure, 0, 0, 0.29f), .. Faces.Eye(0, 0, 0.17f)]),
        Upright(0.26f, Outlines.Box(0.62f, 0.54f)).Taper(0.7f).At(0, 1.08f, 0).Paint(Coal).Cover(new(1, 1, Slate), Cap).Thin()
            .Print(0, 0, 0.02f, [Patch(Glass, 0, 0, 0.26f, 0.12f)]),
        Puck(0.12f, 0.14f).At(-0.58f, 1.08f, 0).Paint(Tomato), Puck(0.15f, 0.09f).At(0.58f, 1.08f, 0).Paint(Stone),
    ];

    static MarkRecipe[] Photo => [Bar(White, 0, 0, 0.8f, 0.6f), Bar(Sky, 0, 0.03f, 0.7f, 0.46f), .. Pictures.Cub(Toffee, 0.2f)];
}
