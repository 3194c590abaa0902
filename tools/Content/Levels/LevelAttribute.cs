namespace Velkora.Content.Levels;

/// <summary>Makes a level of the thing that a method returns. All else follows from its number.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LevelAttribute(int number, string name) : Attribute
{
    public int Number => number;
    public string Name => name;

    /// <summary>A larger thing takes more screws, and they look smaller on it.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>With 0, as many as the curve has there.</summary>
    public int Shells { get; init; }

    /// <summary>With 0, as many as the curve has there. Nothing makes a level harder than one more.</summary>
    public int Colors { get; init; }
}
