namespace Velkora.Content.Levels;

/// <summary>What a model is made of so far, as the game's physics see it.</summary>
public sealed class Space : IDisposable
{
    /// <summary>The number of all that is wood.</summary>
    public const int Wood = -1;

    readonly HeadlessHost host = new(content: Sources.Content.Folder);
    readonly Dictionary<SceneObject, int> numbers = [];
    readonly List<Collider> found = [];

    /// <summary>Puts a body there, under the number of its plate.</summary>
    public void Add(int number, Vector3[][] hulls, Vector3 position = default, Quaternion? rotation = null)
    {
        var body = new SceneObject("Body") { Transform = { LocalPosition = position, LocalRotation = rotation ?? Quaternion.Identity } };
        foreach (var hull in hulls) body.Add(new Collider { Points = hull });
        host.Runtime.Scenes.Persistent.Add(body);
        numbers[body] = number;
    }

    /// <summary>The numbers of all that touches the way from one point to the other.</summary>
    public HashSet<int> Between(Vector3 from, Vector3 to, float radius)
    {
        host.Runtime.Physics.OverlapCapsule(from, to, radius, found);
        return [.. found.Select(collider => numbers[collider.Object])];
    }

    public void Dispose() => host.Dispose();
}
