using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class LaunchPad
{
    /// <summary>A rocket waiting beside its gantry.</summary>
    [Level(213, "launch pad", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Props.Box(Slate, 2.7f, 0.34f, 1.4f, 3).At(-0.42f, -0.26f, 0).Thin()
            .Each(Flanks, (pad, side) => pad.Print(side, 0, 0, Row(9, 0.3f, Stroke(Butter, 0.035f, new(-0.06f, -0.1f), new(0.06f, 0.1f))))),
        .. Rocket.Hull.Concat(Rocket.Fins).ToArray().Varied(Pictures.Sun(0.2f), (White, Mint), (Coral, Plum), (Azure, White))
        .Lined(Butter, Rose),
        Tube(0.34f, 0.28f, 0.24f).At(0, 0.08f, 0).Paint(Coal),
        Props.Box(Tomato, 0.56f, 2.1f, 0.62f).At(-1.4f, 0.09f, -0.1f).Cover(new(2, 1, Tomato), Walls).Lined(White)
            .Each(Walls, (tower, side) => tower.Each([-0.7f, 0, 0.7f],
                (_, y) => tower.Print(side, 0, y, Mirrored(Stroke(White, 0.025f, new(-0.22f, -0.3f), new(0.22f, 0.3f)))))),
        Cuboid(1.9f, 0.12f, 0.4f).At(-0.86f, 2.4f, -0.1f).Paint(Butter), Cuboid(0.4f, 0.22f, 0.4f).At(-1.4f, 2.19f, -0.1f).Paint(Slate),
        Rod(0.05f, new(-1.14f, 1.49f, -0.1f), new(-0.42f, 1.49f, -0.2f)).Paint(Butter), Dome(0.11f, 0.2f).At(-1.4f, 2.52f, -0.1f)
            .Paint(Tomato),
    ]);
}
