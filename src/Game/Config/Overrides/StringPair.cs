namespace Velkora.Game.Config;

/// <summary>A value that a test or a segment assigns.</summary>
public sealed class StringPair(KeyAssignConfig key, string value, string description)
{
    public KeyAssignConfig key = key;
    public string value = value;

    /// <summary>A note for people.</summary>
    public string description = description;
}
