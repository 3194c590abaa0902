using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlyingHouse
{
    /// <summary>A balloon with a house in place of its basket.</summary>
    [Level(136, "flying house", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Balloon.Bulb.Varied(Pictures.Moon(Butter, 0.3f), (Sky, Tomato), (Butter, White), (Coral, Navy)).Move(0, 0.72f, 0),
        .. Four((x, z) => Rod(0.018f, new(x * 0.74f, 0.7f, z * 0.52f), new(x * 0.22f, 1.5f, z * 0.22f)).Paint(Cocoa)),
        Props.Box(Butter, 1.16f, 0.7f, 0.9f).Plate(Front, Teal, -0.26f, -0.08f, Outlines.Door(0.3f, 0.5f))
            .Print(Front, 0.24f, 0.02f, [Bar(Sky, 0, 0, 0.3f, 0.3f), .. Pictures.Bars(White, 0.15f)])
            .Each(Ends, (house, side) => house.Window(side, 0.2f, Cocoa, Hangings.Lantern)),
        Props.Gable(Plum, Cream, 1.5f, 0.54f, 1).At(0, 0.72f, 0).Print(Front, 0, 0.2f, Pictures.Heart(Coral, 0.1f)),
        .. new[] { -0.5f, 0, 0.5f }.Select(x => Ball(0.4f - MathF.Abs(x) / 5, 0.6f).At(x, MathF.Abs(x) / 4 - 0.47f, 0.1f).Paint(White)),
    ]);
}
