using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Drum
{
    [Level(32, "drum", Colors = 5)]
    public static Thing Plain() => new([.. Tub, .. Sticks]);

    static Block[] Tub =>
    [
        Puck(0.98f, 0.15f).At(0, 0, 0).Paint(Tomato),
        Tube(0.88f, 0.9f).At(0, 0.155f, 0).Paint(Azure).Cover(new(1, 6, Azure) { Inside = [Butter] })
            .Face(Side, 0, 0.46f, Faces.Laughing(0.17f, 0.08f))
            .Each([60, 120, 180, 240, 300], (tub, side) => tub.Print(Side, 0, 0.45f, Cord, side))
            .Each([60, 240], (tub, side) => tub.Hang(Side, Butter, 0, 0.62f, Hangings.Bow, side))
            .Each([90, 180, 270], (tub, side) => tub.Hides(Side, 0, 0.45f, Pictures.Notes(Navy, 0.22f), side)),
        Hoop(0.88f, 0.1f).At(0, 1.08f, 0).Paint(Tomato),
        Tube(0.88f, 0.2f).At(0, 1.03f, 0).Paint(Cream).Cover(new(3, 4, Butter, Honey), Cap).Hides(Cap, 0, 0, Pictures.Notes(Navy, 0.4f))
            .Disc(Cap, White, 0, 0, 0.87f).Showing([.. Pictures.Star(Honey, 0.3f)]),
    ];

    /// <summary>The drumsticks, which stand behind the drumhead, out of the way of the plates that slide off.</summary>
    static Block[] Sticks =>
    [
        .. Pair(side => Bent(0.05f, 0.065f, new(side * 0.15f, 1.06f, -0.94f), new(-side * 0.6f, 1.94f, -0.78f - 0.07f * side)).Paint(Sand)),
        .. Pair(side => Ball(0.16f).At(-side * 0.66f, 1.84f, -0.78f - 0.07f * side).Paint(Tomato)),
    ];

    static MarkRecipe[] Cord => [Stroke(White, 0.024f, new(-0.46f, 0.44f), new(0, -0.4f), new(0.46f, 0.44f))];
}
