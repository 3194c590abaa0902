namespace Velkora.Content.Gallery;

/// <summary>Puts a static method into the gallery. It takes a <see cref="Stand"/>, and after that the values given here.</summary>
/// <param name="name">By this it is found, and its picture is called so.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class ExhibitAttribute(string name, params object[] values) : Attribute
{
    public string Name => name;
    public object[] Values => values;
}
