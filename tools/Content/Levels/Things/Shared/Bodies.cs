using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;

namespace Velkora.Content.Levels.Things;

/// <summary>Plump, plated body parts for animals and other figures. Each has its foot at height 0.</summary>
static class Bodies
{
    /// <summary>A head. At size 1, it is 0.9 high and 1.4 wide, with room for a face that is 0.75 wide.</summary>
    public static Block Head(Tint fur, Tint inside, float size, params MarkRecipe[] face) =>
        Smooth([.. Skull.Select(point => size * point)]).Squash(1.12f, 1, 0.96f).Paint(fur)
            .Cover(new(1, 3, fur)).Tip(fur, 0.3f * size).Lined(inside, fur).Face(Side, 0, 0.4f * size, face.At(0, 0, size));

    /// <summary>The body of an animal that sits: wide at the bottom, with bare shoulders for a head.</summary>
    public static Block Seated(Skin skin, float radius, float height) =>
        Smooth(new(0.84f * radius, 0), new(radius, 0.3f * height), new(0.92f * radius, 0.68f * height), new(0.68f * radius, height))
            .Paint(skin.Tints[0]).Cover(skin);

    /// <summary>
    /// The body of an animal that stands: longer from left to right than it is deep, with a round back, and a bare belly for legs.
    /// </summary>
    public static Block Rump(Skin skin, float radius, float height) =>
        Smooth(new(0.76f * radius, 0), new(radius, 0.28f * height), new(0.94f * radius, 0.62f * height),
            new(0.56f * radius, 0.92f * height), new(0, height))
            .Squash(1.3f, 1, 1).Paint(skin.Tints[0]).Cover(skin).Tip(skin.Tints[^1], 0.5f * radius);

    /// <summary>Four legs, from the ground up to a belly at this height.</summary>
    public static Block[] Legs(Tint fur, Tint hoof, Vector2 corner, float radius, float height) =>
    [
        .. Four((x, z) => Tube(radius, height - 0.1f).At(x * corner.X, 0.1f, z * corner.Y).Paint(fur)),
        .. Four((x, z) => Puck(radius + 0.02f, 0.12f).At(x * corner.X, 0, z * corner.Y).Paint(hoof)),
    ];

    /// <summary>A round, flat pad with a dot in front.</summary>
    public static Block Pad(Tint fur, Tint dot, float radius) =>
        Puck(radius, 0.14f).Along(Axis.Front).Paint(fur).Print(Cap, 0, 0, [Dot(dot, 0, 0, 0.58f * radius)]);

    /// <summary>A feeler that ends in a ball, this far from its root.</summary>
    public static Block[] Feeler(Tint stalk, Tint knob, Vector3 root, Vector3 way) =>
    [
        Rod(0.028f, root, root + way * new Vector3(0.3f, 0.6f, 0.3f), root + way).Paint(stalk),
        Ball(0.08f).At(root.X + way.X, root.Y + way.Y - 0.06f, root.Z + way.Z).Paint(knob),
    ];

    /// <summary>Creates one group of blocks for the left (-1) and one for the right (1).</summary>
    public static Block[] Both(Func<int, IEnumerable<Block>> make) => [.. make(-1), .. make(1)];

    static Vector2[] Skull => [new(0.44f, 0), new(0.6f, 0.18f), new(0.62f, 0.42f), new(0.52f, 0.7f), new(0.28f, 0.86f), new(0, 0.9f)];
}
