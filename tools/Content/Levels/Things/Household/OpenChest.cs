using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class OpenChest
{
    /// <summary>A chest with its lid open over a heap of gold, a crown and a goblet.</summary>
    [Level(157, "treasure", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Stone, 1.4f).Squash(1.1f, 1, 0.9f),
        .. Chest.Box.Varied(Row(3, 0.4f, Finds.Coin(0.17f)), (Cocoa, Teal)).Lined(Rose, Cream),
        Cuboid(1.76f, 1.2f, 0.4f).At(0, 0.86f, -0.9f).Turn(-14, 0).Paint(Teal).Cover(new(1, 2, Tomato), Front).Cover(new(1, 2, Teal), Back)
            .Thin()
            .Print(Front, 0, 0.1f, Row(4, 0.4f, Pictures.Star(Butter, 0.1f))).Print(Back, 0, 0, Chest.Straps(1.2f)),
        Rod(0.07f, new(-0.7f, 0.84f, -0.56f), new(0.7f, 0.84f, -0.56f)).Paint(Honey),
        Dome(0.52f, 0.42f).Squash(1.55f, 1, 1).At(0, 0.81f, 0.02f).Paint(Honey).Cover(new(1, 5, Butter)).Thin()
            .PrintAround(10, 0.16f, [Dot(Honey, 0, 0, 0.085f)]),
        .. Hats.Coronet(0.24f).Dyed((Butter, White)).Move(0, 1.22f, 0.04f),
        Revolved(new(0.22f, 0), new(0.05f, 0.08f), new(0.05f, 0.28f)).At(1.36f, 0, 0.5f)
            .Paint(Honey), Props.Tub(Butter, 0.18f, 0.36f, 0.28f, 3).At(1.36f, 0.28f, 0.5f).Thin(),
        .. new[] { Tomato, Plum, Butter, Azure }.Select((tint, i) => Ball(0.12f).At(-1 + 0.2f * i, -0.02f, 0.8f + 0.1f * i).Paint(tint)),
    ]);
}
