using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RollerSkate
{
    /// <summary>A roller skate on four fat wheels, with a stopper at the toe.</summary>
    [Level(256, "roller skate", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. Boot.Shoe.Varied(Pictures.Notes(Plum, 0.24f), (Toffee, Rose), (Cocoa, Plum), (Coral, Teal)).Lined(Butter, Mint),
        Cuboid(1.5f, 0.42f, 0.3f).At(0, -0.42f, 0).Paint(Stone),
        .. Pair(end => Rod(0.05f, new(end * 0.6f, -0.44f, -0.3f), new(end * 0.6f, -0.44f, 0.3f)).Paint(Stone)),
        .. Four((x, z) => Tube(0.33f, 0.3f).Along(Axis.Front).At(x * 0.6f, -0.44f, z * 0.44f - 0.15f).Paint(Honey).Cover(new(1, 3, Butter))
            .Thin()
            .Pile(z > 0 ? Cap : Foot, 0, 0, 0.28f, Teal, White)),
        Puck(0.17f, 0.26f).At(1.16f, -0.14f, 0).Turn(0, 30).Paint(Teal),
    ]);
}
