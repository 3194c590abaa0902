using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// What players see of a model, from all sides to which they can turn it.
public sealed partial class Space
{
    static readonly Vector3[] views = [.. from pitch in (float[])[-55, -18, 18, 55] from side in Enumerable.Range(0, 12)
        select Direction(yaw: 30 * side, pitch)];

    static readonly Vector3[] sides = [.. Enumerable.Range(0, 8).Select(side => Direction(45 * side, 0)), Vector3.UnitY, -Vector3.UnitY];

    /// <summary>True when one can look at the head of a screw from some side, once these other tiles are gone.</summary>
    public bool IsInSight(int number, Vector2 spot, IReadOnlySet<int> gone)
    {
        const int Rays = 60;
        const float Flattest = 0.35f;
        Leave(gone);
        var (foot, up) = Tiles[number].OnTop(spot);
        var (right, far) = Across(up);
        for (int i = 0; i < Rays; i++)
        {
            // Evenly spread over the half of the sky that the screw looks at.
            float high = 1 - (i + 0.5f) / Rays * (1 - Flattest), around = i * 2.4f;
            var side = MathF.Sqrt(1 - high * high) * new Vector2(MathF.Cos(around), MathF.Sin(around));
            if (!IsHit(foot + up * 0.045f, up * high + right * side.X + far * side.Y, out _)) return true;
        }
        return false;
    }

    /// <summary>From how many of 48 directions, evenly around the toy, a screw's head shows once these other tiles are gone.</summary>
    public int ViewsOf(int number, Vector2 spot, IReadOnlySet<int> gone)
    {
        const float Flattest = 0.2f;
        Leave(gone);
        var (foot, up) = Tiles[number].OnTop(spot);
        return views.Count(view => Vector3.Dot(up, view) > Flattest && !IsHit(foot + up * ScrewShape.HeadHeight, view, out _));
    }

    /// <summary>The share of bare wood in all that one sees from ten sides.</summary>
    public float BareShare()
    {
        const float Step = 0.05f;
        Leave(new HashSet<int>());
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
                    if (!IsHit(bounds.Center + side * reach + right * x + far * y, -side, out int number)) continue;
                    all++;
                    if (number == Wood) bare++;
                }
        }
        return (float)bare / all;
    }

    /// <summary>Only the others are still there.</summary>
    void Leave(IReadOnlySet<int> gone)
    {
        foreach (var (body, number) in numbers) body.Layer = gone.Contains(number) ? Moving : Standing;
    }

    bool IsHit(Vector3 from, Vector3 direction, out int number)
    {
        bool isHit = host.Runtime.Physics.Raycast(from, direction, out var hit, mask: 1 << Standing);
        number = isHit ? numbers[hit.Collider.Object] : Wood;
        return isHit;
    }

    /// <summary>Two ways at right angles to this one, and to each other.</summary>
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
