using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Pictures;
using static Velkora.Game.Board.Solid;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Garden
{
    /// <summary>It waves.</summary>
    public static Thing Cactus() => new(
    [
        Tube(0.38f, 0.5f, 0.5f).At(0, 0, 0).Cover(new(1, 5, Coral) { Inside = [Sand] }, 0)
            .Print(0, 0, 0.25f,
            [
                Stroke(Cream, 0.02f, 0, Enumerable.Range(-14, 29).Select(i => new Vector2(i * 0.0987f, i % 2 == 0 ? 0.05f : -0.05f))),
            ], takesScrews: true),
        Tube(0.56f, 0.2f).At(0, 0.52f, 0).Paint(Cocoa).Cover(new(1, 6, Salmon) { Inside = [Sand] }, 0),
        Smooth(new(0.3f, 0), new(0.37f, 0.3f), new(0.39f, 0.7f), new(0.31f, 1), new(0.18f, 1.12f), new(0.08f, 1.15f))
            .At(0, 0.72f, 0).Paint(Pine)
            .Cover(new(2, 4, Leaf) { IsStraight = true, Heights = [1, 1.6f], Inside = [Mint] }, 0).Print(0, 0, 0.66f, Happy(0.12f, 0.055f))
            .Print(0, 0, 0.2f, Spines, takesScrews: true).Print(0, 0, 0.74f, Spines, 90, takesScrews: true)
            .Print(0, 0, 0.6f, Spines, 180, takesScrews: true).Print(0, 0, 0.8f, Spines, 270, takesScrews: true),
        Bent(0.13f, 0.15f, new(0.3f, 1.06f, 0), new(0.62f, 1.08f, 0), new(0.76f, 1.26f, 0), new(0.77f, 1.6f, 0)).Paint(Leaf),
        Bent(0.12f, 0.14f, new(-0.3f, 0.98f, 0), new(-0.6f, 0.98f, 0), new(-0.73f, 1.1f, 0), new(-0.75f, 1.3f, 0)).Paint(Leaf),
        .. Ring(6, angle => Ball(0.09f, 1.5f).Squash(1, 1, 0.5f).Turn(58, 0).Around(angle, 0.03f, 1.94f).Paint(Rose)),
        Ball(0.08f).At(0, 1.95f, 0).Paint(Butter),
        Bent(0.04f, 0.04f, new(0, 1.7f, 0), new(0, 1.96f, 0)).Paint(Pine),
    ]);

    static IEnumerable<MarkRecipe> Spines => new Vector2[] { new(-0.12f, 0.04f), new(0.12f, -0.04f) }
        .Select(place => Stroke(Cream, 0.009f, 0, place + new Vector2(-0.03f, 0.05f), place, place + new Vector2(0.03f, 0.05f)));

    /// <summary>Somebody lives in it.</summary>
    public static Thing Toadstool() => new(
    [
        Grounds.Lawn(0.95f),
        Smooth(new(0.48f, 0), new(0.54f, 0.3f), new(0.42f, 0.92f)).At(0, 0, 0).Cover(new(2, 5, Cream, Vanilla) { Inside = [Peach] }, 0)
            .Add(0, Teal, Polygon.Arch(0.32f, 0.5f, new(0, 0.02f)), rounding: 0.05f).Hides(0, 0, 0.42f, Asleep(0.13f, 0.055f))
            .Disc(0, Glass, 0, 0.46f, 0.13f, angle: 62).Disc(0, Glass, 0, 0.46f, 0.13f, angle: -62)
            .Disc(0, Glass, 0, 0.46f, 0.13f, angle: 180),
        Turned(new(0.4f, 0), new(0.84f, 0.02f), new(0.9f, 0.1f)).At(0, 0.88f, 0).Paint(Cream),
        Enumerable.Range(0, 6).Aggregate(
            Smooth(new(0.88f, 0), new(0.82f, 0.28f), new(0.58f, 0.58f), new(0.28f, 0.73f), new(0, 0.76f)).At(0, 0.98f, 0)
                .Cover(new(1, 6, Tomato) { Inside = [Butter, Peach] }, 0).Hat(Tomato, 0.56f),
            (cap, i) => cap.Print(0, 0, 0.24f + i % 2 * 0.1f, [Dot(White, 0, 0, 0.16f - i % 2 * 0.04f)], 60 * i))
            .Print(Cap, 0, 0, Polygon.Round(0.34f, 4, turn: 0.5f).Select(place => Dot(White, place.X, place.Y, 0.11f))),
        Tube(0.03f, 0.16f).At(0.7f, -0.02f, 0.42f).Paint(Cream),
        Smooth(new(0.13f, 0), new(0.1f, 0.08f), new(0, 0.12f)).At(0.7f, 0.13f, 0.42f).Paint(Tomato),
        Grounds.Bush(-0.7f, 0.34f, 0.13f), Grounds.Bush(-0.56f, 0.54f, 0.09f),
    ]);
}
