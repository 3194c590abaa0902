using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class GardenBridge
{
    /// <summary>A red bridge leads over the pond to a small pagoda.</summary>
    [Level(255, "garden bridge", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f).Squash(1.7f, 1, 0.95f),
        Props.Box(Stone, 1.3f, 0.5f, 1.3f).At(-1.1f, 0, 0)
            .Each(Walls, (foot, side) => foot.Print(side, 0, 0, Row(2, 0.5f, Pictures.Bricks(White)))),
        .. Pagoda.Storey(1.08f).Concat(Pagoda.Storey(0.88f).Move(0, 0.86f, 0)).ToArray()
            .Varied(Pictures.Minnow(Coral, 0.18f), (Tomato, Butter), (Pine, Plum), (Teal, Lilac)).Move(-1.1f, 0.51f, 0),
        Tube(0.2f, 0.5f, 0.02f).At(-1.1f, 2.21f, 0).Paint(Butter),
        .. new[] { -36, -12, 12, 36 }.Select(angle => Pulled(0.8f, new(-0.25f, 1.2f), new(0.25f, 1.2f), new(0.33f, 1.6f),
            new(-0.33f, 1.6f)).Lean(angle)
            .Move(0.96f, -0.8f, 0.1f).Paint(Sand).Cover(new(1, 1, Tomato), Flanks).Lined(Butter, White)),
        .. from z in new[] { -0.24f, 0.44f }
           from angle in new[] { -44, -22, 0, 22, 44 }
           select Tube(0.04f, 0.36f).At(0, 1.6f, z).Lean(angle).Move(0.96f, -0.8f, 0).Paint(Tomato),
        .. new[] { -0.24f, 0.44f }.Select(z => Rod(0.05f,
            [.. Enumerable.Range(-2, 5)
                .Select(i => new Vector3(0.96f + 1.96f * MathF.Sin(0.384f * i), 1.96f * MathF.Cos(0.384f * i) - 0.8f, z))]).Paint(Tomato)),
    ]);
}
