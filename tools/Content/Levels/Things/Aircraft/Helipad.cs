using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Helipad
{
    /// <summary>A rescue helicopter that has landed on a hospital.</summary>
    [Level(251, "helipad", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(White, 1.7f, 1, 1.4f, 2).At(0.3f, -1.17f, 0).Lid(White, 2, 2, Front).Lined(Sky, Mint)
            .Flap(Front, Azure, 0, -0.2f, Outlines.Door(0.5f, 0.5f)).Print(Front, 0, 0.28f, Row(4, 0.36f, Pictures.Pane(0.24f, 0.24f)))
            .Each(Ends, (ward, side) => ward.Print(side, 0, 0,
                [Dot(Azure, 0, 0, 0.34f), .. Mirrored(Bar(White, 0.12f, 0, 0.08f, 0.38f)), Bar(White, 0, 0, 0.24f, 0.08f)])),
        Puck(1.26f, 0.11f).At(0.3f, -0.16f, 0).Paint(Slate).Print(Cap, 0, 0, [Dot(Butter, 0, 0, 1.1f), Dot(Slate, 0, 0, 1)]),
        .. Helicopter.Cabin.Concat(Helicopter.Boom).Concat(Helicopter.Rotor).Concat(Helicopter.Skids).ToArray()
            .Varied(Pictures.Heart(Tomato, 0.2f), (Coral, Butter), (Butter, Tomato), (Azure, Tomato)).Lined(Rose, White),
    ]);
}
