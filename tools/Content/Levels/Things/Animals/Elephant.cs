using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Elephant
{
    /// <summary>An elephant sitting on a drum in the circus ring.</summary>
    [Level(70, "elephant", Scale = 1.25f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Tube(0.92f, 0.42f, 0.84f).At(0, -0.43f, 0).Paint(Butter).Cover(new(1, 6, Tomato, White) { IsPillared = true }).Lined(Butter, Sky)
            .PrintAround(6, 0.21f, Pictures.Star(Butter, 0.12f)),
        .. Body,
    ]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(1, 5, Stone), 0.62f, 0.78f).Lined(Lilac, Mint).Flaps(Rose, 0.38f, Outlines.Egg(0.36f, 0.34f), 72, 180, 288)
            .Hides(Side, 0, 0.36f, Mirrored(Dot(Sand, 0.08f, 0, 0.1f))),
        Smooth(new(0.44f, 0), new(0.62f, 0.22f), new(0.62f, 0.56f), new(0.36f, 0.9f)).At(0, 0.8f, 0).Paint(Stone)
            .Cover(new(2, 4, Stone) { IsPillared = true, Heights = [1, 2.2f] }).Lined(Lilac, Mint)
            .Face(Side, 0, 0.58f, [.. Faces.Eyes(0.2f, 0.08f), .. Mirrored(Oval(Rose, 0.32f, -0.08f, 0.062f, 0.045f))]),
        Trimmings.Crown(Stone, 0.36f).At(0, 1.705f, 0), Tube(0.2f, 0.4f, 0.02f).At(0, 1.84f, 0).Paint(Azure), Ball(0.07f).At(0, 2.18f, 0)
            .Paint(Butter),
        Bent(0.15f, 0.09f, new(0, 0.98f, 0.62f), new(0.02f, 0.8f, 0.94f), new(0.14f, 0.66f, 1.18f), new(0.36f, 0.74f, 1.34f),
            new(0.5f, 0.98f, 1.34f)).Paint(Stone),
        .. Pair(side => Tails.Fin(Stone, Outlines.Egg(0.8f, 1.02f)).At(side * 1.02f, 1.3f, -0.14f).Turn(0, side * 12)
            .Plate(Front, Rose, side * 0.04f, 0, Outlines.Egg(0.46f, 0.66f))),
        .. Pair(side => Bent(0.13f, 0.05f, new(side * 0.36f, 1.3f, -0.12f), new(side * 0.65f, 1.3f, -0.14f)).Paint(Stone)),
        .. Pair(side => Puck(0.19f, 0.28f).Along(Axis.Front).At(side * 0.44f, 0.19f, 0.54f).Turn(0, 0, side * 30).Paint(Stone)
            .Print(Cap, 0, 0, [Dot(Rose, 0, 0, 0.11f)])),
    ];
}
