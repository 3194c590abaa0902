using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class GiftPile
{
    /// <summary>A wide gift, a round one, and the one with the face on top.</summary>
    [Level(123, "pile of gifts", Scale = 1.05f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Box(Pine, 2, 0.66f, 1.4f, 2)
            .Each(Walls, (box, side) => box.Print(side, 0, 0,
                [Bar(Tomato, 0, 0, 0.26f, 0.7f), .. Mirrored(Pictures.Star(White, 0.12f).At(0.46f, 0))])),
        .. Gift.Box.Concat(Gift.BowLid).ToArray()
        .Varied(Finds.Gem(Teal, 0.3f), (Lilac, Salmon), (Plum, Tomato), (Butter, White), (Honey, Cream))
            .Sized(0.86f).Swivel(14).Move(-0.16f, 0.67f, 0),
        Props.Tub(Azure, 0.42f, 0.86f, 0.42f, 4).At(1.56f, 0, 0.2f)
            .PrintAround(8, 0.43f, [Stroke(White, 0.035f, new(-0.14f, -0.4f), new(0.14f, 0.4f))]),
        Puck(0.52f, 0.14f).At(1.56f, 0.87f, 0.2f).Paint(Butter),
        .. Pair(side => Hoop(0.14f, 0.06f).Turn(90, 0).At(1.56f + side * 0.17f, 1.18f, 0.2f).Paint(Honey)),
        Grounds.Mat(Cream, 1.2f).Squash(1.55f, 1, 1).Move(0.4f, 0, 0),
    ]);
}
