using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Caravan
{
    /// <summary>A van towing its holiday home.</summary>
    [Level(107, "caravan")]
    public static Thing Variant() => new(
    [
        .. Van.Body.Varied(Pictures.Sun(0.2f), (Teal, Honey)).Lined(Sky, Rose).Move(1.1f, 0, 0), .. Van.Chassis.Move(1.1f, 0, 0),
        Rod(0.04f, new(0.22f, 0.24f, 0), new(-0.5f, 0.3f, 0)).Paint(Slate),
        Slab(1.06f, new(-0.7f, 0), new(0.7f, 0), new(0.86f, 0.5f), new(0.7f, 1.2f), new(0.2f, 1.44f), new(-0.5f, 1.36f), new(-0.9f, 0.7f))
            .At(-1.1f, 0.32f, 0).Paint(Cream).Cover(new(2, 2, Mint, Cream), Flanks).Cover(new(1, 1, Cream), 2, 3, 4, 5).Lined(Peach, Lilac)
            .Each([1, -1], (home, way) => home.Plate(way > 0 ? Front : Back, Coral, way * 0.36f, 0.52f, Outlines.Door(0.38f, 0.8f))
                .Showing(Pictures.Porthole(White, 0.11f).At(0, 0.2f)).Window(way > 0 ? Front : Back, -way * 0.3f, 0.94f))
            .Print(2, 0, 0, Pictures.Pane(0.7f, 0.4f)),
        .. Wheels.Axle(-1.36f, 0.61f, 0.29f, Coral),
    ]);
}
