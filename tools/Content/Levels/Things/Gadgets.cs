using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Pictures;
using static Velkora.Game.Board.Solid;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Gadgets
{
    public static Thing Camera() => new(
    [
        Cuboid(1.6f, 0.72f, 0.62f).At(0, 0, 0)
            .Cover(new(1, 3, Teal) { Inside = [Butter, Stone] }, Front, Back).Cover(new(1, 1, Teal) { Inside = [Stone] }, Left, Right)
            .Shutter(Back, Glass, -0.36f, -0.22f, 0.36f, 0.22f),
        Cuboid(1.6f, 0.28f, 0.62f).At(0, 0.75f, 0)
            .Cover(new(1, 2, Cream), Front, Back).Cover(new(1, 1, Cream), Left, Right).Cover(new(1, 3, Cream), Top)
            .Print(Front, 0.54f, 0, [Stroke(Honey, 0.075f, 0, new(-0.08f, 0), new(0.08f, 0)), .. Gleam(0.06f)])
            .Print(Front, -0.6f, 0, [Dot(Tomato, 0, 0, 0.055f)]),
        Tube(0.3f, 0.4f).Along(Axis.Front).At(0, 0.44f, 0.3f).Paint(Coal).Cover(new(1, 4, White), 0),
        Turned(new(0.34f, 0), new(0.37f, 0.03f), new(0.37f, 0.07f), new(0.34f, 0.1f)).Along(Axis.Front).At(0, 0.44f, 0.7f).Paint(Coal)
            .Print(Cap, 0, 0,
            [
                Dot(White, 0, 0, 0.29f), Dot(Azure, 0, 0, 0.25f, 1), Dot(Ink, 0, 0, 0.15f, 2),
                Dot(White, -0.1f, 0.1f, 0.065f, 3), Dot(White, 0.1f, -0.1f, 0.03f, 3),
            ]),
        Upright(0.24f, Polygon.Rectangle(0.6f, 0.5f)).Taper(0.66f).At(0, 1.03f, 0).Paint(Coal).Cover(new(1, 1, Slate), Cap)
            .Print(0, 0, 0.02f, [Stroke(Glass, 0.05f, 0, new(-0.08f, 0), new(0.08f, 0))]),
        Turned(new(0.11f, 0), new(0.11f, 0.16f), new(0.08f, 0.19f)).At(-0.58f, 1.03f, 0).Paint(Tomato),
        Bent(0.04f, 0.04f,
                new(-0.78f, 0.92f, 0), new(-0.98f, 1.1f, 0), new(-0.66f, 1.56f, -0.1f), new(0, 1.74f, -0.14f),
                new(0.66f, 1.56f, -0.1f), new(0.98f, 1.1f, 0), new(0.78f, 0.92f, 0))
            .Paint(Coral),
    ]);

    /// <summary>It comes towards the player.</summary>
    public static Thing Biplane() => new(
    [
        Smooth(new(0.08f, 0), new(0.2f, 0.5f), new(0.33f, 1.05f), new(0.33f, 1.5f)).Along(Axis.Front).At(0, 0.66f, -0.95f)
            .Cover(new(3, 4, Tomato) { Inside = [Cream] }, 0),
        Smooth(new(0.38f, 0), new(0.38f, 0.1f), new(0.26f, 0.2f), new(0.1f, 0.22f)).Along(Axis.Front).At(0, 0.66f, 0.55f).Paint(White),
        Smooth(new(0.1f, 0), new(0.09f, 0.1f), new(0, 0.2f)).Along(Axis.Front).At(0, 0.66f, 0.76f).Paint(Tomato),
        .. new[] { 35, 215 }.Select(angle => Smooth(new(0.03f, 0), new(0.09f, 0.36f), new(0.06f, 0.52f), new(0, 0.56f))
            .Squash(1, 1, 0.3f).At(0, 0.66f, 0.83f).Turn(0, angle).Paint(Cocoa)),
        Wing(1.1f, 0.28f, 1.3f, 0.22f).Cover(new(1, 5, Tomato, Butter, Butter, Butter), Cap)
            .Print(Cap, -0.44f, 0, [Dot(White, 0, 0, 0.15f), .. Star(Azure, 0.13f, 1)])
            .Print(Cap, 0.44f, 0, [Dot(White, 0, 0, 0.15f), .. Star(Azure, 0.13f, 1)]),
        Wing(1.04f, 0.26f, 0.36f, 0.2f).Cover(new(1, 5, Tomato, Butter, Butter, Butter), Cap, Base),
        Wing(0.5f, 0.16f, 0.66f, -0.86f).Cover(new(1, 1, Butter), Cap, Base),
        Pulled(0.07f, new(-0.24f, 0), new(0.26f, 0), new(0.28f, 0.42f), new(0.16f, 0.52f), new(0.02f, 0.46f))
            .Turn(0, 0, 90).At(0, 0.72f, -0.8f).Paint(Tomato).Cover(new(1, 1, White), Front, Back),
        .. Pair(side => Bent(0.025f, 0.025f, new(side * 0.72f, 0.4f, 0.2f), new(side * 0.72f, 1.32f, 0.22f)).Paint(White)),
        .. Pair(side => Bent(0.03f, 0.03f, new(side * 0.2f, 0.4f, 0.3f), new(side * 0.36f, 0.04f, 0.4f)).Paint(Slate)),
        .. Pair(side => Turned(new(0.14f, 0), new(0.18f, 0.03f), new(0.18f, 0.1f), new(0.14f, 0.13f))
            .Along(Axis.Right).At(side * 0.42f - 0.065f, 0.02f, 0.4f).Paint(Coal)
            .Cover(new(1, 1, White), side < 0 ? Base : Cap)),
    ]);

    /// <summary>With round tips.</summary>
    static Block Wing(float reach, float half, float y, float z) => Upright(0.07f,
    [
        .. from side in new[] { 1, -1 } from step in Enumerable.Range(-2, 5)
           select side * (new Vector2(reach - half, 0) + half * Polygon.Direction(step * MathF.PI / 4)),
    ]).At(0, y, z).Paint(Honey);
}
