using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WhaleAndCalf
{
    /// <summary>A whale with her calf riding on her fountain.</summary>
    [Level(246, "whale and calf")]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f).Squash(1.2f, 1, 0.9f).Move(-0.2f, 0, 0),
        .. Whale.Body.Varied(Pictures.Heart(Coral, 0.26f), (Azure, Teal), (Navy, Mint)).Lined(Rose, Butter),
        Tube(0.07f, 0.44f, 0.16f).At(0, 1.23f, 0)
            .Paint(Glass), .. Ring(6, angle => Ball(0.15f, 0.7f).Around(angle, 0.24f, 1.58f).Paint(Glass)),
        .. Calf.Move(0.06f, 1.79f, 0),
    ]);

    static Block[] Calf =>
    [
        Smooth(new(0.42f, 0), new(0.56f, 0.24f), new(0.5f, 0.58f), new(0.28f, 0.8f), new(0, 0.85f)).Squash(1.2f, 1, 0.95f).Paint(Sky)
            .Cover(new(1, 4, Sky)).Tip(Sky, 0.3f).Lined(White, Rose).Face(Side, 0, 0.36f, Faces.Happy(0.15f, 0.07f), 10),
        Bent(0.12f, 0.09f, new(-0.4f, -0.06f, 0), new(-0.9f, 0.06f, 0), new(-1.04f, 0.5f, 0)).Paint(Sky),
        .. Pair(side => Trimmings.Blade(Sky, 0.42f, 0.3f, 0.4f).At(-1.04f, 0.48f, 0).Turn(0, side * 52)),
    ];
}
