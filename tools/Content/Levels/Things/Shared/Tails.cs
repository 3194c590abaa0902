using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;

namespace Velkora.Content.Levels.Things;

/// <summary>Tails, each growing out of a point at the back of its animal.</summary>
static class Tails
{
    /// <summary>A tail that sweeps out to the right and up, with a pale tip.</summary>
    public static Block[] Raised(Tint fur, Tint tip, Vector3 root) =>
    [
        Bent(0.08f, 0.11f, root, root + new Vector3(0.42f, 0.04f, -0.1f), root + new Vector3(0.6f, 0.36f, -0.06f),
            root + new Vector3(0.68f, 0.66f, 0)).Paint(fur),
        Ball(0.118f).At(root.X + 0.69f, root.Y + 0.58f, root.Z).Paint(tip),
    ];

    public static Block Curl(Tint tint, Vector3 root) => Bent(0.045f, 0.03f,
        [.. Enumerable.Range(0, 9).Select(i => root + new Vector3(0.08f * MathF.Sin(1.3f * i), 0.08f - 0.08f * MathF.Cos(1.3f * i),
            -0.04f * i))])
        .Paint(tint);

    /// <summary>The fin of a fish, a plane or a ship: a flat block with a plate on each side.</summary>
    public static Block Fin(Tint tint, params Vector2[] outline) =>
        Slab(0.1f, outline).Paint(tint).Cover(new(1, 1, tint), Front, Back).Thin();
}
