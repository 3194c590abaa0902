using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PenguinAndChick
{
    /// <summary>On a block of ice, with the downy chick beside it.</summary>
    [Level(228, "penguin chick", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Glass, 2.5f, 0.4f, 2.2f, 3).At(0.44f, -0.41f, 0.36f).Paint(White).Thin(),
        .. Penguin.Bird.Varied(Pictures.Heart(Coral, 0.22f), (Navy, Slate), (Tomato, Butter)).Lined(Sky, Rose),
        .. Chick.Move(1.14f, 0, 0.9f),
    ]);

    static Block[] Chick =>
    [
        Bodies.Seated(new(1, 4, Stone), 0.4f, 0.44f).Lined(White, Butter).Print(Side, 0, 0.2f, [Oval(White, 0, 0, 0.18f, 0.18f)]),
        Bodies.Head(Stone, White, 0.66f,
            [.. Mirrored(Dot(White, 0.17f, 0, 0.22f)), .. Faces.Eyes(0.19f, 0.09f), .. Faces.Beak(Honey, 0.08f).At(0, -0.08f)])
            .At(0, 0.475f, 0),
        .. Pair(side => Ball(0.11f, 0.4f).At(side * 0.16f, 0, 0.46f).Paint(Honey)),
    ];
}
