using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BootHouse
{
    /// <summary>A boot that has got a roof, a porch and a stovepipe.</summary>
    [Level(153, "boot house", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1).Squash(1.5f, 1, 0.95f).Move(0.1f, 0, 0),
        .. Boot.Shoe.Varied(Pictures.Cub(Stone, 0.2f), (Toffee, Plum), (Cocoa, Butter), (Coral, Sky)).Lined(Rose, Mint),
        Props.Box(Cream, 1.14f, 0.66f, 1).At(-0.44f, 1.83f, 0).Lined(Butter, Sky)
            .Each([-0.26f, 0.26f], (room, x) => room.Window(Front, x, 0)).Window(Back, 0, 0)
            .Print(Right, 0, 0, Pictures.Porthole(Teal, 0.18f)),
        Props.Gable(Tomato, Peach, 1.6f, 0.74f, 1.14f).At(-0.44f, 2.51f, 0).Print(Front, 0, 0.26f, Pictures.Heart(Coral, 0.12f)),
        Rod(0.07f, new(-0.98f, 1.76f, -0.3f), new(-1.36f, 1.9f, -0.3f), new(-1.44f, 2.7f, -0.3f))
            .Paint(Slate), .. Trimmings.Steam(-1.44f, 2.76f, -0.3f),
    ]);
}
