namespace Velkora.Game.App;

/// <summary>A list as a JSON object.</summary>
public sealed class SerializableList<T>
{
    public List<T> list = [];

    public void Clear() => list.Clear();
}
