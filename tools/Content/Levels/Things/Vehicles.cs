using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Polygon;
using static Velkora.Game.Board.Solid;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>All of them head to the right.</summary>
static class Vehicles
{
    /// <summary>On its way to the sea.</summary>
    public static Thing Van() => new(
    [
        Pulled(0.84f, new(-0.94f, 0), new(0.92f, 0), new(0.99f, 0.14f), new(0.97f, 0.48f), new(-0.96f, 0.48f)).At(0, 0.16f, 0)
            .Cover(new(1, 2, Teal), Front, Back).Cover(new(1, 1, Teal), 2, 4)
            .Disc(4, Slate, 0, 0, 0.17f).Disc(2, Butter, 0, -0.25f, 0.1f).Disc(2, Butter, 0, 0.25f, 0.1f),
        Pulled(0.78f, new(-0.94f, 0), new(0.96f, 0), new(0.78f, 0.46f), new(0.66f, 0.52f), new(-0.8f, 0.52f), new(-0.9f, 0.46f))
            .At(0, 0.64f, 0).Paint(White)
            .Cover(new(1, 3, Glass), Front, Back)
            .Panel(Front, Coral, -0.16f, 0.12f, 0.16f, 0.4f).Panel(Back, Coral, -0.16f, 0.12f, 0.16f, 0.4f)
            .Cover(new(1, 1, Glass), 1, 5).Cover(new(1, 2, White), 3)
            .Add(3, Butter, [.. Round(1, 14).Select(point => point * new Vector2(0.62f, 0.17f))]),
        .. Wheels([-0.56f, 0.56f], 0.42f, 0.22f, White),
    ]);

    /// <summary>Black ones on both sides, each with a hub.</summary>
    static IEnumerable<Block> Wheels(float[] places, float side, float radius, Tint hub) =>
        from x in places
        from way in new[] { -1, 1 }
        select Turned(new(radius - 0.03f, 0), new(radius, 0.03f), new(radius, 0.14f), new(radius - 0.03f, 0.17f))
            .Along(Axis.Front).At(x, radius, way * side - 0.085f).Paint(Coal).Cover(new(1, 1, hub), way > 0 ? Cap : Base);

    public static Thing Locomotive() => new(
    [
        Cuboid(1.8f, 0.24f, 0.62f).At(0, 0.26f, 0).Cover(new(1, 1, Navy), Left, Right),
        Tube(0.34f, 1.1f).Along(Axis.Right).At(-0.3f, 0.84f, 0)
            .Cover(new(2, 5, Leaf, Mint) { Inside = [Slate, Stone], IsStriped = true, Shells = 2 }, 0).Cover(new(1, 1, Butter), Cap),
        Cuboid(0.6f, 0.84f, 0.74f).At(-0.6f, 0.5f, 0).Cover(new(1, 1, Coral), Front, Back, Left)
            .Shutter(Front, Glass, -0.17f, 0, 0.17f, 0.3f)
            .Shutter(Back, Glass, -0.17f, 0, 0.17f, 0.3f)
            .Shutter(Left, Glass, -0.17f, 0, 0.17f, 0.3f),
        Cuboid(0.8f, 0.1f, 0.94f).At(-0.6f, 1.35f, 0).Paint(Navy).Cover(new(2, 2, Navy), Top),
        Turned(new(0.12f, 0), new(0.12f, 0.26f), new(0.21f, 0.42f)).At(0.52f, 1.14f, 0).Paint(Coal).Cover(new(1, 1, Slate), Cap),
        Ball(0.16f).At(0.1f, 1.06f, 0).Paint(Butter).Hat(Butter, 0.2f),
        .. Wheels([-0.62f, -0.06f, 0.5f], 0.36f, 0.25f, Coral),
        .. new[] { -0.36f, 0.36f }.Select(z => Cuboid(2.1f, 0.05f, 0.07f).At(0, -0.06f, z).Paint(Stone)),
        .. Enumerable.Range(0, 6).Select(i => Cuboid(0.16f, 0.06f, 1.06f).At(-0.9f + 0.36f * i, -0.12f, 0).Paint(Cocoa)),
    ]);

    public static Thing Ship() => new(
        Grounds.Sea(1.14f),
        Upright(0.5f, new(-0.84f, -0.38f), new(0.4f, -0.38f), new(0.9f, 0), new(0.4f, 0.38f), new(-0.84f, 0.38f))
            .Taper(1.1f).At(0, -0.06f, 0)
            .Cover(new(1, 3, Azure, Sky) { Shells = 2, Inside = [Cocoa, Sand] }, 0, 3)
            .Cover(new(1, 1, Azure) { Shells = 2, Inside = [Cocoa] }, 1, 2, 4)
            .Cover(new(1, 3, Sand), Cap)
            .Disc(0, Glass, -0.36f, 0.06f, 0.1f, shell: 2).Disc(0, Glass, 0.36f, 0.06f, 0.1f, shell: 2)
            .Panel(0, Coral, -0.14f, -0.1f, 0.14f, 0.16f, shell: 2)
            .Panel(3, Coral, -0.34f, -0.1f, -0.06f, 0.16f, shell: 2).Panel(3, Coral, 0.1f, -0.1f, 0.38f, 0.16f, shell: 2),
        Cuboid(0.98f, 0.34f, 0.5f).At(-0.26f, 0.44f, 0).Cover(new(1, 2, White), Front, Back).Cover(new(1, 1, White), Left, Right)
            .Panel(Front, Glass, 0.06f, -0.11f, 0.38f, 0.11f).Panel(Front, Glass, -0.38f, -0.11f, -0.06f, 0.11f)
            .Panel(Back, Glass, 0.06f, -0.11f, 0.38f, 0.11f).Panel(Back, Glass, -0.38f, -0.11f, -0.06f, 0.11f),
        Cuboid(0.42f, 0.32f, 0.44f).At(0, 0.78f, 0).Cover(new(1, 1, Glass), Front, Back, Left, Right).Cover(new(1, 1, White), Top),
        Tube(0.19f, 0.62f, 0.17f).At(-0.52f, 0.78f, 0).Turn(0, 6).Paint(Slate)
            .Cover(new(2, 3, Coral, White) { IsStriped = true }, 0).Cover(new(1, 1, Slate), Cap),
        Tube(0.03f, 0.62f).At(0.7f, 0.42f, 0).Paint(Cocoa))
    {
        Decorations =
        [
            new()
            {
                parts = [Pulled(0.025f, new(-0.02f, 0.38f), new(-0.02f, 0.6f), new(-0.34f, 0.49f)).At(0.7f, 0.42f, 0)],
                tints = [Coral, Butter, Mint],
            },
        ],
    };

    /// <summary>It has just left the ground.</summary>
    public static Thing Rocket() => new(
    [
        Turned(new(0.26f, 0), new(0.38f, 0.3f), new(0.43f, 0.65f), new(0.4f, 1), new(0.29f, 1.35f), new(0.14f, 1.6f), new(0, 1.72f))
            .At(0, 0.36f, 0)
            .Cover(new(3, 5, White, Cream), 0).Hat(Coral, 0.46f).Disc(0, Glass, 0, 0.9f, 0.17f),
        .. new[] { 60, 180, 300 }.Select(angle => Pulled(0.1f, new(0.2f, 0.1f), new(0.62f, -0.2f), new(0.7f, 0.12f), new(0.2f, 0.5f))
            .At(0, 0.36f, 0).Turn(0, 0, angle - 90).Paint(Coral).Cover(new(1, 1, Coral), Front, Back)),
        Turned(new(0.3f, 0), new(0.2f, 0.18f)).At(0, 0.18f, 0).Paint(Slate),
        Turned(new(0, 0), new(0.16f, 0.16f), new(0.22f, 0.3f)).At(0, -0.08f, 0).Paint(Butter),
        .. Round(0.3f, 6).Select((place, i) => Ball(i % 2 == 0 ? 0.2f : 0.16f).At(place.X, -0.26f, place.Y).Paint(White)),
    ]);
}
