namespace Velkora.Content.Gallery;

/// <summary>Puts a static method into the gallery. It takes a <see cref="Stand"/>, and after that the values given here.</summary>
/// <param name="name">That of the picture which it shall look like, where there is one.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class ExhibitAttribute(string name, params object[] values) : Attribute
{
    public string Name => name;
    public object[] Values => values;
}
