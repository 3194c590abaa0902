using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TenderLocomotive
{
    /// <summary>It pulls its coal behind it.</summary>
    [Level(114, "coal train", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Grounds.Rails(3.7f, 0.52f),
        .. Locomotive.Engine.Varied(Pictures.Cub(Toffee, 0.17f), (Leaf, Azure), (Coral, Navy), (Navy, Tomato)).Move(0.8f, 0, 0),
        .. Locomotive.Axles.Dyed((Tomato, Butter)).Move(0.8f, 0, 0),
        Rod(0.05f, new(-0.1f, 0.36f, 0), new(-0.7f, 0.36f, 0)).Paint(Slate),
        Cuboid(1.2f, 0.2f, 0.7f).At(-1.2f, 0.26f, 0).Paint(Tomato),
        Props.Box(Azure, 1.14f, 0.6f, 0.86f, 2).At(-1.2f, 0.54f, 0)
            .Each(Flanks, (tender, side) => tender.Flap(side, Butter, 0, 0, Outlines.Egg(0.46f, 0.3f))),
        Cuboid(1, 0.1f, 0.6f).At(-1.2f, 0.45f, 0).Paint(Tomato),
        .. Polygon.Round(0.26f, 6).Select(lump => Ball(0.17f).At(1.3f * lump.X - 1.2f, 1.08f, 0.8f * lump.Y).Paint(Coal)), Ball(0.2f)
        .At(-1.2f, 1.24f, 0).Paint(Coal),
        .. Wheels.Axle(-1.52f, 0.44f, 0.24f, Butter), .. Wheels.Axle(-0.9f, 0.44f, 0.24f, Butter),
    ]);
}
