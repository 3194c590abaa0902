using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Camp
{
    /// <summary>A ridge tent by the fire, at the edge of the wood.</summary>
    [Level(168, "camp", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.45f).Squash(1.3f, 1, 1).Move(0.2f, 0, 0.1f),
        Slab(1.5f, new(-1.06f, 0), new(1.06f, 0), new(0, 1.5f)).At(-0.4f, 0, 0).Paint(Honey).Cover(new(2, 3, Honey, Tomato), 1, 2)
            .Lid(Butter, 2, 2, Front).Cover(new(1, 2, Butter), Back).Lined(Cream, Sky)
            .Plate(Front, Navy, 0, 0.06f, [new(-0.46f, 0), new(0.46f, 0), new(0, 0.94f)]).Showing(Pictures.Cub(Toffee, 0.15f).At(0, -0.14f))
            .Window(2, 0, 0).Window(Back, 0, 0.5f).Hides(Front, 0, 0.44f, Pictures.Moon(White, 0.22f)),
        .. Trimmings.Flag(Azure, -0.4f, 1.46f, 0.6f),
        Tube(0.12f, 0.4f).At(1.36f, 0, -0.5f).Paint(Cocoa), Props.Tub(Pine, 0.54f, 0.66f, 0.26f, 4).At(1.36f, 0.4f, -0.5f)
            .Thin(), Hats.Spire(Pine, 0.42f, 0.86f).At(1.36f, 1.07f, -0.5f),
        .. Ring(3, angle => Rod(0.065f, new(-0.3f, 0.06f, 0), new(0.3f, 0.08f, 0)).Paint(Cocoa).Swivel(angle)).Move(1.14f, 0, 0.86f),
        Trimmings.Blade(Tomato, 0.66f, 0.42f, 0.7f).At(1.14f, 0.08f, 0.86f), Trimmings.Blade(Butter, 0.4f, 0.26f, 0.7f)
            .At(1.18f, 0.1f, 0.98f),
    ]);
}
