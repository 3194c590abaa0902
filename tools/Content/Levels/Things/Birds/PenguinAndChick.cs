using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PenguinAndChick
{
    /// <summary>A penguin on an ice floe, with its downy chick beside it.</summary>
    [Level(228, "penguin chick", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Upright(0.4f, [.. Polygon.Round(1.4f, 7).Select(corner => corner * new Vector2(1.15f, 0.9f))]).At(0.5f, -0.41f, 0.3f).Paint(White)
            .Cover(new(1, 1, Glass), 0, 1, 2, 3, 4, 5, 6).Lined(Mint, Azure),
        .. Penguin.Bird.Varied(Pictures.Heart(Coral, 0.22f), (Navy, Azure), (Tomato, Butter)).Lined(Sky, Rose),
        .. Chick.Sized(1.1f).Move(1.36f, 0, 0.62f),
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
