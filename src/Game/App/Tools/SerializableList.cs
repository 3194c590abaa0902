namespace Velkora.Game.App;

/// <summary>Wraps a list, so that it is saved as a JSON object.</summary>
public sealed class SerializableList<T>
{
    public List<T> list = [];

    public void Clear() => list.Clear();
}
