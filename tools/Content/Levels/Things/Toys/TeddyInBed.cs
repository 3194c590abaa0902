using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TeddyInBed
{
    /// <summary>A teddy, tucked up in bed.</summary>
    [Level(176, "teddy in bed", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Four((x, z) => Tube(0.09f, z > 0 ? 1.1f : 1.9f).At(x * 0.94f, -0.2f, z * 1.14f).Paint(Sand)),
        .. Four((x, z) => Ball(0.14f).At(x * 0.94f, z > 0 ? 0.86f : 1.66f, z * 1.14f).Paint(Butter)),
        Cuboid(1.8f, 0.1f, 2.3f).At(0, 0, 0).Paint(Sand),
        Cuboid(1.56f, 0.6f, 2).At(0, 0.11f, 0.06f).Paint(Azure).Cover(new(1, 2, Azure), Front, Left, Right).Lined(White, Rose)
            .Each([Front, Left, Right], (quilt, side) => quilt.Print(side, 0, 0, Row(3, 0.5f, Pictures.Star(Butter, 0.13f)))
                .Hides(side, 0, 0, Pictures.Moon(Butter, 0.18f)))
            .Each(Ends, (quilt, side) => quilt.Flap(side, Rose, 0, 0, Outlines.Box(0.36f, 0.3f))),
        Dome(0.5f, 0.2f).Squash(1.4f, 1, 0.9f).At(0, 0.71f, 0.6f).Paint(Azure).Cover(new(1, 4, Azure)).Tip(Azure, 0.26f).Thin(),
        Rod(0.09f, new(-0.7f, 0.76f, -0.04f), new(0.7f, 0.76f, -0.04f)).Paint(White),
        Slab(0.08f, Polygon.Arch(1.74f, 1.9f, default)).At(0, 0.1f, -1.3f).Paint(Sand).Cover(new(2, 2, Sand), Back)
            .Thin(), Cuboid(1.7f, 0.1f, 0.3f).At(0, 0.05f, -1.2f).Paint(Sand),
        Puck(0.5f, 0.22f).Squash(1.5f, 1, 0.9f).At(0, 0.7f, -0.5f).Paint(White),
        Bodies.Head(Cocoa, Peach, 1.05f, [.. Faces.Asleep(0.2f, 0.08f)[..2], .. Faces.Muzzle(Cream, Ink).At(0, -0.06f, 1.1f)]).Thin()
            .At(0, 0.94f, -0.52f),
        .. Teddy.Head[1..].Dyed((Toffee, Cocoa)).Move(0, 0.04f, -0.52f),
        .. Pair(side => Ball(0.16f, 0.8f).At(side * 0.66f, 0.76f, 0.1f).Paint(Cocoa)),
    ]);
}
