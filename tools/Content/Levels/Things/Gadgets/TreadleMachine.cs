using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TreadleMachine
{
    /// <summary>On an iron table, with a flywheel and a drawer on each side.</summary>
    [Level(192, "treadle", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. SewingMachine.Machine[1..].Varied(Row(3, 0.42f, Pictures.Heart(Tomato, 0.13f)), (Teal, Navy), (Rose, Mint)),
        Cuboid(2.7f, 0.1f, 1.2f).At(0, 0.26f, 0).Paint(Toffee),
        .. Pair(side => Cuboid(0.66f, 0.44f, 0.9f).At(side * 0.94f, -0.19f, 0).Paint(Toffee).Cover(new(1, 1, Sand), Front, Back, 2 - side)
            .Lined(Rose, Cream).Disc(Front, Butter, 0, 0, 0.12f)),
        .. Four((x, z) => Rod(0.06f, new(x * 0.94f, -0.24f, z * 0.3f), new(x * 0.86f, -0.8f, z * 0.14f), new(x * 1.06f, -1.36f, z * 0.5f))
            .Paint(Coal)),
        Rod(0.05f, new(-1, -1.2f, 0.36f), new(1, -1.2f, 0.36f)).Paint(Coal),
        Cuboid(0.9f, 0.06f, 0.6f).At(-0.2f, -1.17f, 0.36f).Turn(20, 0).Paint(Coal).Cover(new(1, 2, Slate), Top).Thin(),
        Hoop(0.44f, 0.055f).Turn(90, 0).At(0.3f, -0.66f, -0.1f).Paint(Honey),
        .. Polygon.Round(0.44f, 6).Select(end => Rod(0.025f, new(0.3f, -0.66f, -0.1f), new(0.3f + end.X, end.Y - 0.66f, -0.1f))
            .Paint(Honey)),
    ]);
}
