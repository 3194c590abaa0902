using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TwinAirship
{
    /// <summary>An airship with two hulls that carry one long boat between them.</summary>
    [Level(200, "twin airship", Scale = 1.15f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(Parts.Swivel(-8));

    static Block[] Parts =>
    [
        .. Airship.Hull.Varied(Pictures.Star(Butter, 0.26f), (Lilac, Coral), (Plum, Butter)).Move(0, 0.5f, 1),
        Airship.Envelope.At(-1.2f, 2.9f, -1).Paint(Teal).Cover(new(2, 3, Teal, Cream)).Tip(Butter, 0.4f).Thin()
            .Face(Cap, 0, 0.02f, Faces.Asleep(0.11f, 0.055f, Coral)),
        .. Pair(side => Tails.Fin(Butter, new(-0.4f, -0.7f), new(0, -0.3f), new(0, 0.3f), new(-0.4f, 0.7f))
            .At(-1.2f, 2.51f - 0.39f * side, side)),
        .. Four((x, z) => Rod(0.03f, new(x * 0.6f, 0.86f, z * 0.3f), new(x * 0.5f, 2.15f - 0.39f * z, z * 0.98f)).Paint(Cocoa)),
        Boat, .. Trimmings.Flag(Tomato, 0.8f, 0.84f, 0),
    ];

    static Block Boat =>
        Upright(0.5f, new(-0.78f, -0.4f), new(0.32f, -0.4f), new(0.83f, 0), new(0.32f, 0.4f), new(-0.78f, 0.4f)).Taper(1.2f)
            .At(0, 0.36f, 0).Paint(Sand).Lid(Toffee, 1, 1, 0, 1, 2, 3, 4).Lined(Coral).Shallow()
            .Each([0, 1, 2, 3, 4], (boat, side) => boat.Print(side, 0, 0,
                [Bar(Butter, 0, 0.21f, 1.6f, 0.08f), Bar(Tomato, 0, -0.23f, 1.6f, 0.1f)]))
            .Each([0, 3], (boat, side) => boat.Print(side, 0, 0, Mirrored(Pictures.Porthole(White, 0.09f).At(0.4f, 0)))
                .Flap(side, White, 0, 0, Outlines.Egg(0.34f, 0.34f)).Showing(Pictures.Heart(Tomato, 0.05f))
                .Hides(side, 0, 0, Pictures.Star(Butter, 0.16f)));
}
