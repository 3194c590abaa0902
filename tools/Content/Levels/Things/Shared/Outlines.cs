using Velkora.Game.Board;

namespace Velkora.Content.Levels.Things;

/// <summary>Convex outlines for single plates and blocks, drawn around their centre. Sizes are full widths and heights.</summary>
static class Outlines
{
    public static Vector2[] Box(float width, float height) => Polygon.Rectangle(width, height);

    public static Vector2[] Door(float width, float height) => Polygon.Arch(width, height, new(0, -height / 2));

    public static Vector2[] Egg(float width, float height) =>
        [.. Polygon.Round(0.5f, 14).Select(point => point * new Vector2(width, height))];

    public static Vector2[] Rounded(float width, float height, float radius) =>
    [
        .. from corner in Polygon.Rectangle(width - 2 * radius, height - 2 * radius).Index()
           from step in Enumerable.Range(0, 4)
           select corner.Item + radius * Polygon.Direction((corner.Index + 2 + step / 3f) * MathF.PI / 2),
    ];
}
