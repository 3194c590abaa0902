using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MantelClock
{
    /// <summary>A clock between two sloping wooden shoulders, with a bird on top.</summary>
    [Level(223, "mantel clock")]
    public static Thing Variant() => new(
    [
        Props.Box(Cocoa, 3, 0.42f, 1).Lid(Cocoa, 1, 5, Flanks).Lined(Cream, Sky)
            .Each(Flanks, (foot, side) => foot.Plate(side, Honey, 0, 0, Outlines.Rounded(1.1f, 0.34f, 0.1f))
                .Flap(side, Butter, 0, 0, Outlines.Egg(0.5f, 0.26f)).OnTop()),
        .. AlarmClock.Clock.Varied(Pictures.Cub(Stone, 0.34f), (Coral, Toffee), (Salmon, Cocoa)).Lined(Butter, White).Move(0, 0.36f, 0),
        Cuboid(0.5f, 0.16f, 0.5f).At(0, 0.42f, 0).Paint(Honey),
        .. Pair(side => Slab(0.72f, new(side * 0.5f, 0), new(side * 1.46f, 0), new(side * 1.46f, 0.24f), new(side * 0.94f, 0.8f))
            .At(0, 0.43f, 0).Paint(Toffee).Cover(new(1, 1, Toffee), Flanks).Lined(Butter, Rose)
            .Print(Front, side * 1.02f, 0.3f, Finds.Spiral(Butter, 0.2f, 0.02f))),
        .. Four((x, z) => Ball(0.15f, 0.8f).At(x * 1.3f, -0.22f, z * 0.34f).Paint(Honey)),
        Tube(0.07f, 0.2f, 0.2f).At(0, 2.24f, 0).Paint(Honey), Props.Tot(Azure, 0.26f).At(0, 2.42f, 0),
        .. Pair(side => Trimmings.Blade(Sky, 0.4f, 0.24f).At(side * 0.2f, 2.62f, 0).Turn(0, -side * 60)),
    ]);
}
