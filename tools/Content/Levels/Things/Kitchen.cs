using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Pictures;
using static Velkora.Game.Board.Solid;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Kitchen
{
    public static Thing Burger() => new(
    [
        Smooth(new(0.6f, 0), new(0.72f, 0.12f), new(0.72f, 0.3f)).At(0, 0, 0).Cover(new(1, 6, Honey) { Inside = [Cream] }, 0),
        Smooth(new(0.74f, 0), new(0.79f, 0.12f), new(0.74f, 0.25f)).At(0, 0.32f, 0).Paint(Cocoa)
            .Cover(new(1, 7, Cocoa) { Inside = [Salmon] }, 0),
        Cuboid(1.5f, 0.05f, 1.5f).At(0, 0.59f, 0).Turn(0, 0, 20).Paint(Butter),
        Turned(new(0.76f, 0), new(0.82f, 0.03f), new(0.82f, 0.1f), new(0.76f, 0.13f)).At(0, 0.64f, 0).Paint(Tomato),
        Bent(0.07f, 0.07f, [.. Enumerable.Range(0, 23).Select(i => Polygon.Direction(i * MathF.Tau / 22) * (i % 2 == 0 ? 0.76f : 0.84f))
            .Select((place, i) => new Vector3(place.X, i % 2 == 0 ? 0.86f : 0.78f, place.Y))]).Paint(Leaf),
        Smooth(new(0.72f, 0), new(0.74f, 0.2f), new(0.6f, 0.48f), new(0.32f, 0.64f), new(0, 0.68f)).At(0, 0.9f, 0)
            .Cover(new(1, 5, Honey) { Inside = [Cream] }, 0).Hat(Honey, 0.56f).Print(0, 0, 0.25f, Happy(0.19f, 0.07f, Coral))
            .Print(Cap, 0, 0,
                Enumerable.Range(1, 22)
                    .Select(i => (Place: Polygon.Direction(2.4f * i) * 0.108f * MathF.Sqrt(i), Lie: 0.02f * Polygon.Direction(i)))
                    .Select(seed => Stroke(Cream, 0.018f, 0, seed.Place - seed.Lie, seed.Place + seed.Lie)),
                takesScrews: true),
    ]);

    /// <summary>It pours to the right.</summary>
    public static Thing Teapot() => new(
    [
        Turned(new(0.5f, 0), new(0.82f, 0.06f), new(0.86f, 0.12f), new(0.8f, 0.12f), new(0.5f, 0.08f)).At(0, -0.1f, 0).Paint(White),
        Tube(0.44f, 0.2f, 0.4f).At(0, -0.04f, 0).Paint(White),
        Smooth(new(0.52f, 0), new(0.68f, 0.3f), new(0.64f, 0.62f), new(0.5f, 0.82f)).At(0, 0.16f, 0).Paint(White)
            .Cover(new(1, 4, Teal) { Inside = [Butter, Rose] }, 0)
            .Print(0, 0, 0.46f, Asleep(0.19f, 0.075f)).Print(0, 0, 0.42f, Flower(White, Butter, 0.19f), angle: 180),
        Smooth(new(0.52f, 0), new(0.42f, 0.16f), new(0.16f, 0.3f)).At(0, 1.03f, 0).Paint(Teal).Cover(new(1, 6, White, Rose), 0),
        Ball(0.13f).At(0, 1.32f, 0).Paint(Coral),
        Bent(0.17f, 0.08f, new(0.56f, 0.4f, 0), new(0.9f, 0.5f, 0), new(1, 0.82f, 0), new(1.16f, 0.98f, 0)).Paint(Teal),
        Bent(0.075f, 0.06f,
                new(-0.56f, 0.82f, 0), new(-0.88f, 0.92f, 0), new(-1.08f, 0.66f, 0), new(-0.94f, 0.36f, 0), new(-0.6f, 0.32f, 0))
            .Paint(Coral),
        Ball(0.06f).At(1.2f, 1.03f, 0).Paint(White),
        Ball(0.09f).At(1.14f, 1.12f, 0).Paint(White),
        Ball(0.12f).At(1.02f, 1.22f, 0).Paint(White),
    ]);
}
