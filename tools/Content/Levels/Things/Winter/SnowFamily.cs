using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SnowFamily
{
    /// <summary>A large snowman in a woolly hat, and two small ones.</summary>
    [Level(234, "snow family", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sky, 1.2f).Squash(1.75f, 1, 0.9f).Move(0, 0, 0.14f),
        .. Snowman.Body.Varied(Finds.Bell(0.22f), (Coral, Pine)).Lined(Mint, Butter),
        Puck(0.46f, 0.14f).At(0, 1.93f, 0).Paint(Butter), Hats.Spire(Pine, 0.38f, 0.5f).At(0, 2.08f, 0), Ball(0.13f).At(0, 2.54f, 0)
            .Paint(Butter),
        .. Child(Tomato).Move(1.36f, 0, -0.36f), .. Child(Plum).Move(-1.5f, 0, 0.5f),
    ]);

    static Block[] Child(Tint wool) =>
    [
        Bodies.Seated(new(1, 4, White), 0.44f, 0.56f).Lined(Glass, Rose).Print(Side, 0, 0.3f, [Dot(Coal, 0, 0, 0.07f)]),
        Puck(0.36f, 0.1f).At(0, 0.57f, 0).Paint(wool),
        Ball(0.32f).At(0, 0.62f, 0).Paint(White)
            .Print(Side, 0, 0.34f, [.. Faces.Eyes(0.12f, 0.05f), .. Faces.Beak(Honey, 0.05f).At(0, -0.06f)], 15),
        Tube(0.24f, 0.36f, 0.02f).At(0, 1.16f, 0).Paint(wool), Ball(0.07f).At(0, 1.48f, 0).Paint(White),
    ];
}
