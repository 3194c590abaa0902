using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DoubleTram
{
    /// <summary>A tram with a second deck.</summary>
    [Level(165, "tall tram", Scale = 1.15f, Shells = 3, Colors = 9)]
    public static Thing Variant() => new(
    [
        .. Grounds.Rails(2.6f, 0.4f), .. Tram.Chassis,
        .. Tram.Car.Concat(Tram.Deck).ToArray().Varied(Row(3, 0.46f, Pictures.Chick(Butter, 0.17f)), (Tomato, Pine), (Butter, Cream)),
        Cuboid(2.3f, 0.12f, 1.14f).At(0, 1.68f, 0).Paint(Honey),
        Props.Box(Pine, 2.1f, 0.86f, 0.96f).At(0, 1.81f, 0).Lined(Butter, Rose)
            .Each(Flanks, (deck, side) => deck.Print(side, 0, 0.1f,
                Row(4, 0.48f, [Patch(Sky, 0, 0, 0.38f, 0.42f), .. Pictures.Cub(Stone, 0.13f).At(0, -0.07f)])))
            .Each(Ends, (deck, side) => deck.Face(side, 0, 0.1f, [Patch(Sky, 0, 0, 0.68f, 0.42f), .. Faces.Happy(0.15f, 0.07f)])),
        .. Tram.Roof.Dyed((Navy, Tomato)).Move(0, 0.99f, 0),
    ]);
}
