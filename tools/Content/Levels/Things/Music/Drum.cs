using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Drum
{
    [Level(32, "drum", Colors = 5)]
    public static Thing Plain() => new([.. Tub, .. Sticks]);

    public static Block[] Tub =>
    [
        Puck(0.98f, 0.15f).At(0, 0, 0).Paint(Tomato),
        Tube(0.88f, 0.9f).At(0, 0.155f, 0).Cover(new(1, 6, Azure) { Inside = [Butter] }).Face(Side, 0, 0.46f, Faces.Laughing(0.17f, 0.08f))
            .Each([60, 120, 180, 240, 300], (tub, side) => tub.Print(Side, 0, 0.45f, Cord, side))
            .Each([60, 240], (tub, side) => tub.Hang(Side, Butter, 0, 0.62f, Hangings.Bow, side))
            .Each([90, 180, 270], (tub, side) => tub.Hides(Side, 0, 0.45f, Pictures.Notes(Navy, 0.22f), side)),
        Hoop(0.92f, 0.1f).At(0, 1.17f, 0).Paint(Tomato),
        Tube(0.8f, 0.1f).At(0, 1, 0).Paint(Cream).Cover(new(3, 4, Butter, Rose, Mint), Cap).Hides(Cap, 0, 0, Pictures.Notes(Navy, 0.3f))
            .Disc(Cap, White, 0, 0, 0.82f).Showing([.. Pictures.Star(Honey, 0.3f)]),
    ];

    public static Block[] Sticks =>
    [
        .. Pair(side => Bent(0.04f, 0.055f, new(side * 0.95f, 1.22f, -0.1f * side), new(-side * 0.42f, 2.02f, -0.04f * side)).Paint(Sand)),
        .. Pair(side => Ball(0.15f).At(-side * 0.5f, 1.92f, -0.04f * side).Paint(Tomato)),
    ];

    static MarkRecipe[] Cord => [Stroke(White, 0.024f, new(-0.46f, 0.44f), new(0, -0.4f), new(0.46f, 0.44f))];
}
