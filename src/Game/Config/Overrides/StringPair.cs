namespace Velkora.Game.Config;

/// <summary>A value that an A/B test or a segment assigns.</summary>
public sealed class StringPair(KeyAssignConfig key, string value, string description)
{
    public KeyAssignConfig key = key;
    public string value = value;

    /// <summary>A note for authors.</summary>
    public string description = description;
}
