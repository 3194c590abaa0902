using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RacingSnail
{
    /// <summary>A snail on a board with wheels, with a rocket on its house.</summary>
    [Level(253, "racing snail", Scale = 1.15f, Shells = 2)]
    public static Thing Variant() => new(
    [
        Props.Box(Tomato, 2.7f, 0.4f, 0.9f, 3).At(0, -0.42f, 0)
            .Each(Flanks, (board, side) => board.Print(side, 0, 0, Row(5, 0.2f, Bar(White, 0, 0, 0.1f, 0.12f)))),
        .. Bodies.Both(end => Wheels.Axle(end * 0.9f, 0.53f, 0.28f, White).Move(0, -0.72f, 0)),
        .. Snail.Sole.Concat(Snail.House).Concat(Snail.Head).ToArray()
            .Varied(Pictures.Crown(0.26f), (Lilac, Azure), (Plum, White), (Rose, Tomato), (Butter, Peach)).Lined(Butter, Rose),
        Tube(0.07f, 0.26f).At(-0.36f, 1.76f, 0).Paint(Slate),
        Tube(0.28f, 0.9f).Along(Axis.Right).At(-0.96f, 2.28f, 0).Paint(Honey).Cover(new(1, 4, Butter)).Lined(White),
        Tube(0.36f, 0.44f, 0.02f).Along(Axis.Right).At(-0.05f, 2.28f, 0).Paint(Tomato), Trimmings.Blade(Coral, 0.7f, 0.44f, 1).Turn(0, 90)
            .At(-0.9f, 2.28f, 0),
    ]);
}
