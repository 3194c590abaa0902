namespace Velkora.Content.Levels;

/// <summary>Turns the thing that a method returns into a level. Everything else follows from the level's number.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LevelAttribute(int number, string name) : Attribute
{
    public int Number => number;
    public string Name => name;

    /// <summary>The size of the thing. A larger one has room for more screws, and they look smaller on it.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The number of shells, or 0 to take it from the difficulty curve.</summary>
    public int Shells { get; init; }

    /// <summary>
    /// The number of colours, or 0 to take it from the difficulty curve. Nothing makes a level harder than one more colour.
    /// </summary>
    public int Colors { get; init; }
}
