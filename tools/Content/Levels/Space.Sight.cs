using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// What players can see of a model from all the sides that they can turn it to.
public sealed partial class Space
{
    static readonly Vector3[] views = [.. from pitch in (float[])[-55, -18, 18, 55] from side in Enumerable.Range(0, 12)
        select Direction(yaw: 30 * side, pitch)];

    static readonly Vector3[] sides = [.. Enumerable.Range(0, 8).Select(side => Direction(45 * side, 0)), Vector3.UnitY, -Vector3.UnitY];

    /// <summary>
    /// Whether a screw's head shows from at least this many of 48 directions around the toy, once these other tiles are gone.
    /// </summary>
    public bool IsInSight(int number, Vector2 spot, IReadOnlySet<int> gone, int directions)
    {
        const float Flattest = 0.2f;
        var (foot, up) = Tiles[number].OnTop(spot);
        var eye = foot + up * ScrewShape.HeadHeight;
        SendTo(Moving);
        int seen = views
            .Where(view => Vector3.Dot(up, view) > Flattest && !host.Runtime.Physics.Raycast(eye, view, out _, mask: Still))
            .Take(directions)
            .Count();
        SendTo(Standing);
        return seen == directions;

        void SendTo(int layer)
        {
            foreach (var (body, other) in numbers)
                if (gone.Contains(other)) body.Layer = layer;
        }
    }

    /// <summary>Returns the share of bare wood in everything that can be seen from ten sides.</summary>
    public float BareShare()
    {
        const float Step = 0.05f;
        var bounds = Bounds.Of(numbers.Keys
            .SelectMany(body => body.Components.OfType<Collider>())
            .SelectMany(collider => collider.Points.Select(collider.Transform.ToWorld)));
        float reach = bounds.Size.Length() / 2;
        int all = 0, bare = 0;
        foreach (var side in sides)
        {
            var (right, far) = Across(side);
            for (float x = -reach; x < reach; x += Step)
                for (float y = -reach; y < reach; y += Step)
                {
                    var from = bounds.Center + side * reach + right * x + far * y;
                    if (!host.Runtime.Physics.Raycast(from, -side, out var hit, mask: Still)) continue;
                    all++;
                    if (numbers[hit.Collider.Object] == Wood) bare++;
                }
        }
        return (float)bare / all;
    }

    /// <summary>Returns two directions at right angles to this one and to each other.</summary>
    static (Vector3 Right, Vector3 Far) Across(Vector3 up)
    {
        var right = Vector3.Normalize(Vector3.Cross(up, MathF.Abs(up.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        return (right, Vector3.Cross(up, right));
    }

    static Vector3 Direction(float yaw, float pitch)
    {
        var (x, z) = MathF.SinCos(float.DegreesToRadians(yaw));
        var (y, flat) = MathF.SinCos(float.DegreesToRadians(pitch));
        return new(x * flat, y, z * flat);
    }
}
