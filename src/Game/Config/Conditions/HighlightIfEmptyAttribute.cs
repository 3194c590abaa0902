namespace Velkora.Game.Config;

/// <summary>Asks an editor to show a field in this colour while it is empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class HighlightIfEmptyAttribute(float red, float green, float blue) : Attribute
{
    public Color Color { get; } = new(red, green, blue, 1);
}
