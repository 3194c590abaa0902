using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Rabbit
{
    /// <summary>A rabbit with a carrot as tall as itself.</summary>
    [Level(51, "rabbit", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 1.05f).Squash(1.3f, 1, 0.9f).Move(0.2f, 0, 0),
        .. Body,
        .. Head,
        .. Paws,
        .. Carrot,
    ]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(1, 5, White), 0.58f, 0.78f).Lined(Rose)
            .Print(Side, 0, 0.34f, [Oval(Rose, 0, 0, 0.22f, 0.26f)])
            .Flaps(Cream, 0.34f, Outlines.Egg(0.4f, 0.36f), 108, 252).Hides(Side, 0, 0.4f, Pictures.Heart(Coral, 0.2f)),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(White, Rose, 1.05f, Face).At(0, 0.815f, 0),
        .. Pair(side => Tails.Fin(White, [.. Outlines.Egg(0.42f, 1.12f).Select(point => point + new Vector2(0, 0.42f))])
            .At(side * 0.3f, 1.68f, -0.1f).Turn(0, -side * 12).Print(Front, 0, 0.5f, [Oval(Rose, 0, 0, 0.11f, 0.34f)])),
    ];

    public static Block[] Paws =>
    [
        .. Pair(side => Ball(0.17f, 0.6f).Squash(1, 1, 1.3f).At(side * 0.3f, 0, 0.68f).Paint(White)),
        Rod(0.05f, new(0, 0.2f, -0.4f), new(0, 0.2f, -0.78f)).Paint(White), Ball(0.21f).At(0, 0.01f, -0.85f).Paint(Rose),
    ];

    public static Block[] Carrot =>
    [
        Smooth(new(0.1f, 0), new(0.24f, 0.4f), new(0.3f, 0.8f), new(0.22f, 0.96f)).At(1.24f, 0, 0.1f).Turn(0, -6).Paint(Honey)
            .Cover(new(2, 3, Honey)).Lined(Butter)
            .PrintAround(3, 0.66f, [Bar(Coral, 0, 0, 0.2f, 0.025f)]),
        .. new[] { -34, -6, 22 }.Select(lean => Trimmings.Blade(Pine, 0.5f, 0.2f, 0.6f).At(1.34f, 0.93f, 0.1f).Turn(0, lean)),
    ];

    static MarkRecipe[] Face =>
        [.. Faces.Eyes(0.22f, 0.088f), .. Faces.Cheeks(0.23f, 0.085f), Bar(Stone, 0, -0.19f, 0.08f, 0.08f), .. Faces.Muzzle(White, Coral)
            .At(0, -0.1f)[1..]];
}
