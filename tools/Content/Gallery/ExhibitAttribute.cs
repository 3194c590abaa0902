namespace Velkora.Content.Gallery;

/// <summary>Adds a static method to the gallery. The method takes a <see cref="Stand"/>, followed by the values given here.</summary>
/// <param name="name">Identifies the exhibit, and names its picture.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class ExhibitAttribute(string name, params object[] values) : Attribute
{
    public string Name => name;
    public object[] Values => values;
}
