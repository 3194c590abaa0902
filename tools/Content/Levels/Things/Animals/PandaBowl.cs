using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PandaBowl
{
    /// <summary>A panda that has climbed into a bowl of rice.</summary>
    [Level(257, "panda in a bowl")]
    public static Thing Variant() => new(
    [
        Puck(0.6f, 0.14f).Paint(White),
        Smooth(new(0.6f, 0), new(1.04f, 0.36f), new(1.24f, 0.86f)).At(0, 0.15f, 0).Paint(White).Cover(new(1, 7, Tomato)).Lined(Coral, Sky)
            .PrintAround(7, 0.56f, Pictures.Flower(White, Butter, 0.16f)).Hides(Side, 0, 0.5f, Pictures.Minnow(Azure, 0.24f)),
        Puck(1.32f, 0.08f).At(0, 1.02f, 0).Paint(Butter)
            .Print(Cap, 0, 0, [Dot(White, 0, 0, 1.2f), .. Pictures.Strewn(30, 1.1f, Sand, Leaf)]),
        .. Panda.Body.Varied(Pictures.Heart(Coral, 0.2f), (Coal, Slate)).Lined(Rose, Mint).Shallow().Move(0, 1.11f, 0),
        .. Pair(side => Bent(0.035f, 0.055f, new(1.06f, 1.1f, side * 0.1f - 0.3f), new(1.5f + side * 0.14f, 2.7f, -0.5f)).Paint(Toffee)),
    ]);
}
