using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Tent
{
    /// <summary>A big top with a clown behind its curtain.</summary>
    [Level(68, "tent", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Mat(Sand, 1.24f), .. BigTop]);

    public static Block[] BigTop =>
    [
        Tube(0.98f, 0.84f, 0.9f).Paint(Cream).Cover(new(1, 10, Tomato, White) { IsPillared = true }).Lined(Butter)
            .Plate(Side, Navy, 0, 0.36f, Outlines.Door(0.72f, 0.66f)).Flap(Side, Butter, 0, 0.42f, Outlines.Egg(0.36f, 0.3f)).OnTop()
            .Each([72, 180, 288], (wall, side) => wall.Hang(Side, Azure, 0, 0.64f, Pennant, side))
            .Hides(Side, 0, 0.4f, Clown),
        Puck(1.12f, 0.1f).At(0, 0.85f, 0).Paint(Azure), .. Ring(16, angle => Ball(0.075f).Around(angle, 1.1f, 0.76f).Paint(Butter)),
        Revolved(new(1.04f, 0), new(0.52f, 0.42f), new(0.16f, 0.92f)).At(0, 0.96f, 0).Paint(Tomato)
            .Cover(new(1, 8, White, Tomato) { IsPillared = true }).Lined(Sky),
        Ball(0.17f).At(0, 1.86f, 0).Paint(Butter), .. Trimmings.Flag(Azure, 0, 2.16f, 0),
    ];

    /// <summary>A flag in any tint except that of the tent's stripes.</summary>
    static Hanging Pennant => Hangings.Flag(Pictures.Star(Butter, 0.1f)) with { Tints = [Azure, Pine, Plum] };

    static MarkRecipe[] Clown =>
        [.. Mirrored(Dot(Coral, 0.22f, 0.1f, 0.11f)), Dot(White, 0, 0, 0.22f), .. Faces.Happy(0.09f, 0.04f)
            .At(0, 0.02f), Dot(Tomato, 0, 0, 0.045f)];
}
