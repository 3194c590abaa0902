namespace Velkora.Content.Levels;

/// <summary>Outlines of turned parts, from the foot up.</summary>
public static class Outline
{
    public static Vector2[] Tube(float radius, float height, float? top = null) => [new(radius, 0), new(top ?? radius, height)];

    public static Vector2[] Cone(float radius, float height) => [new(radius, 0), new(0, height)];

    /// <param name="flat">How high it is against its width.</param>
    public static Vector2[] Ball(float radius, float flat = 1)
    {
        const int Steps = 24;
        return [.. Enumerable.Range(0, Steps + 1).Select(i => i * MathF.PI / Steps)
            .Select(angle => new Vector2(radius * MathF.Sin(angle), radius * flat * (1 - MathF.Cos(angle))))];
    }
}
