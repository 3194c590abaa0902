using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TwinAirship
{
    /// <summary>Two hulls carry one long boat between them.</summary>
    [Level(200, "twin airship", Scale = 1.15f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(Parts.Swivel(-8));

    static Block[] Parts =>
    [
        .. Airship.Hull.Varied(Pictures.Star(Butter, 0.26f), (Lilac, Coral), (Plum, White)).Move(0, 0.5f, 1),
        Smooth(new(0.22f, 0), new(0.56f, 0.5f), new(0.72f, 1.2f), new(0.64f, 1.86f), new(0.36f, 2.28f), new(0, 2.4f)).Along(Axis.Right)
            .At(-1.2f, 2.9f, -1).Paint(Teal).Cover(new(2, 3, Teal, Cream)).Tip(Butter, 0.4f).Thin(),
        .. Pair(side => Tails.Fin(Butter, new(-0.4f, -0.7f), new(0, -0.3f), new(0, 0.3f), new(-0.4f, 0.7f))
            .At(-1.2f, 2.51f - 0.39f * side, side)),
        .. Four((x, z) => Rod(0.03f, new(x * 0.6f, 0.86f, z * 0.3f), new(x * 0.5f, 1.91f - 0.39f * z, z * 0.9f)).Paint(Cocoa)),
        .. Ship.Hull.Dyed((Azure, Toffee), (White, Butter)).Lined(Coral, Cream).Sized(0.9f).Move(0, 0.36f, 0),
         .. Trimmings.Flag(Tomato, 0.8f, 0.84f, 0),
    ];
}
