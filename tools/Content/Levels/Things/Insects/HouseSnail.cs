using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class HouseSnail
{
    /// <summary>A snail carrying a real house.</summary>
    [Level(158, "snail house", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.1f).Squash(1.45f, 1, 0.75f),
        .. Snail.Sole.Concat(Snail.Head).ToArray().Varied([], (Butter, Mint), (Coral, Plum)).Lined(Butter, Sky),
        Cuboid(1.4f, 0.14f, 1.1f).At(-0.46f, 0.3f, 0).Paint(Toffee),
        Props.Box(Peach, 1.16f, 0.74f, 0.9f).At(-0.46f, 0.45f, 0).Lined(Butter, Sky)
            .Each(Flanks, (room, side) => room.Plate(side, Teal, -0.26f, -0.06f, Outlines.Door(0.32f, 0.54f)).Window(side, 0.24f, 0.04f)
                .Hides(side, 0, 0, Cottage.Hearth.At(0, 0, 0.8f))),
        Props.Box(Cream, 0.94f, 0.6f, 0.8f).At(-0.46f, 1.21f, 0).Lined(Rose, Mint)
            .Each(Flanks, (room, side) => room.Print(side, 0, 0, Finds.Spiral(Coral, 0.24f, 0.028f))),
        Props.Gable(Lilac, Butter, 1.36f, 0.66f, 0.96f).At(-0.46f, 1.83f, 0),
        .. Trimmings.Flag(Azure, -0.46f, 2.46f, 0),
    ]);
}
