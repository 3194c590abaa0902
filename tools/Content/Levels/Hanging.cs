using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// A decoration that hangs from the two screws of a bar. It is drawn as the player sees it, with the origin on top of the bar, halfway
/// between two screws that are <see cref="ScrewDistance"/> from each other.
/// </summary>
/// <param name="Tints">The bare wood gets one of these tints each time the level is played.</param>
public sealed record Hanging(Tint[] Tints, params Block[] Parts)
{
    public const float ScrewDistance = 0.3f;

    /// <summary>The bar that holds the decoration, once it has been placed.</summary>
    public PlateRecipe Bar { get; init; } = new();

    /// <summary>Moves the decoration to its bar, which may have grown with the toy.</summary>
    public DecorationRecipe HangOn(Block wall)
    {
        var tile = new Tile(Bar, wall, wall.Shape());
        var (one, up) = tile.OnTop(Bar.screws[0]);
        var (other, _) = tile.OnTop(Bar.screws[1]);
        var right = Vector3.Normalize(other - one);
        if (Vector3.Cross(up, right).Y < 0) right = -right;
        var (above, middle) = (Vector3.Cross(up, right), (one + other) / 2);
        var seat = new Matrix4x4(
            right.X, right.Y, right.Z, 0,
            above.X, above.Y, above.Z, 0,
            up.X, up.Y, up.Z, 0,
            middle.X, middle.Y, middle.Z, 1);
        foreach (var part in Parts)
        {
            part.Scale(Vector3.Distance(one, other) / ScrewDistance);
            part.Move(seat);
        }
        return new() { parts = [.. Parts], tints = Tints };
    }
}
