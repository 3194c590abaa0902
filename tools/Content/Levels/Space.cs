using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Everything that a model consists of so far, as the game's physics sees it.</summary>
public sealed partial class Space : IDisposable
{
    /// <summary>The number that stands for all wood. Other numbers are those of tiles.</summary>
    public const int Wood = -1;

    const int Standing = 0, Moving = 1, Core = 2, Still = 1 << Standing | 1 << Core;

    /// <summary>The width of the flat rim of a screw's head, which may reach under a plate.</summary>
    const float RimWidth = 0.0075f;

    readonly HeadlessHost host = new(content: Sources.Content.Folder);
    readonly Dictionary<SceneObject, int> numbers = [];
    readonly List<Collider> found = [];

    public List<Tile> Tiles { get; } = [];

    /// <summary>The radius of the model's screw heads.</summary>
    public float HeadRadius { get; private set; } = ScrewShape.HeadRadius;

    public static Space Of(LevelRecipe model)
    {
        var space = new Space();
        if (model.hasWideHeads) space.HeadRadius *= ScrewShape.WideHeadScale;
        foreach (var part in model.parts.Concat(model.decorations.SelectMany(decoration => decoration.parts)))
        {
            space.AddWood(part);
            foreach (var plate in part.plates) space.Add(new Tile(plate, part, part.Shape()));
        }
        return space;
    }

    /// <summary>Returns, for each part, the numbers of the parts whose wood it touches, or misses by less than the eye can see.</summary>
    public static HashSet<int>[] Joints(IReadOnlyList<PartRecipe> parts)
    {
        const float Reach = 0.025f;
        using var space = new Space();
        var hulls = parts.Select(part => part.Wood().Hulls.Select(Widen).ToArray()).ToArray();
        for (int i = 0; i < hulls.Length; i++) space.Add(i, hulls[i], Matrix4x4.Identity, Standing);
        return [.. hulls.Select((each, i) => space.Touched(space.Add(i, each, Matrix4x4.Identity, Moving)))];

        static Vector3[] Widen(Vector3[] hull)
        {
            var bounds = Bounds.Of(hull);
            var growth = Vector3.One + new Vector3(2 * Reach) / Vector3.Max(bounds.Size, new(Reach));
            return [.. hull.Select(point => bounds.Center + (point - bounds.Center) * growth)];
        }
    }

    /// <summary>Returns all parts that are connected to this one, directly or through others.</summary>
    public static HashSet<int> JoinedTo(int part, HashSet<int>[] joints)
    {
        List<int> joined = [part];
        for (int i = 0; i < joined.Count; i++) joined.AddRange(joints[joined[i]].Except(joined).ToList());
        return [.. joined];
    }

    public void AddWood(PartRecipe part) => Add(Wood, part.Wood().Hulls, Matrix4x4.Identity, Core);

    public void Add(Tile tile)
    {
        Add(Tiles.Count, tile.Shape.Hulls, tile.Seat, Standing);
        Tiles.Add(tile);
    }

    /// <summary>Returns the numbers of everything that touches the capsule between two points.</summary>
    public HashSet<int> Between(Vector3 from, Vector3 to, float radius)
    {
        host.Runtime.Physics.OverlapCapsule(from, to, radius, found, Still);
        return Found();
    }

    /// <summary>
    /// Whether a screw at this place on a tile would be as free or as blocked as it looks: whatever blocks it must lie over its centre,
    /// where the game checks, and cover its whole head. Nothing may cover only the edge of the head, or float above it.
    /// </summary>
    public bool IsUnambiguous(int number, Vector2 spot)
    {
        var (foot, up) = Tiles[number].OnTop(spot);
        var blockers = BlockersAt(number, spot);
        var around = Between(foot + up * 0.06f, foot + up * 0.065f, HeadRadius - RimWidth);
        var beyond = Between(foot + up * 0.17f, foot + up * 0.3f, HeadRadius - RimWidth);
        around.Remove(number);
        return !blockers.Contains(number) && !around.Contains(Wood) && !beyond.Contains(Wood)
            && around.IsSubsetOf(blockers) && (blockers.Count > 0 ? IsCoveredWhole(foot, up) : beyond.Count == 0);
    }

    bool IsCoveredWhole(Vector3 foot, Vector3 up)
    {
        const int Points = 12;
        const float Thin = 0.002f;
        var (right, far) = Across(up);
        return Enumerable.Range(0, Points).All(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Points);
            var edge = foot + (HeadRadius - RimWidth) * (right * cos + far * sin);
            return Between(edge + up * 0.045f, edge + up * 0.105f, Thin).Count > 0;
        });
    }

    /// <summary>Returns the numbers of the tiles that would block a screw there.</summary>
    public HashSet<int> BlockersAt(int number, Vector2 spot)
    {
        var (foot, up) = Tiles[number].OnTop(spot);
        return Between(foot + up * 0.037f, foot + up * 0.107f, 0.01f);
    }

    /// <summary>Returns the numbers of all other tiles that this one reaches into.</summary>
    public HashSet<int> TouchedBy(int number)
    {
        const float Slack = 0.024f; // a plate has a rounded border, but its hull doesn't
        var size = Tiles[number].Shape.Body.Bounds.Size;
        var body = Add(number, Tiles[number].Shape.Hulls, Tiles[number].Seat, Moving);
        body.Transform.LocalScale = (size - new Vector3(Slack, Slack, Slack / 4)) / size;
        var touched = Touched(body);
        body.DestroyNow();
        touched.ExceptWith([number, Wood]);
        return touched;
    }

    /// <summary>
    /// Whether the tile can swing a good way on its last screw, whichever that is. However far it swings, it may only cover screws
    /// below its own shell, so that no two plates ever wait for each other.
    /// </summary>
    public bool HasRoomToSwing(int number, Vector2[] screws)
    {
        const int Steps = 36;
        const float MinSwing = 0.25f;
        var tile = Tiles[number];
        if (screws.Length < 2) return false;
        var heads = Tiles
            .Where((other, i) => i != number && other.Plate.shell >= tile.Plate.shell)
            .SelectMany(other => other.Plate.screws.Select(other.OnTop))
            .ToArray();
        return screws.Select(tile.OnTop)
            .All(pin => FreeSwing(pin) > MinSwing && !Enumerable.Range(1, Steps - 1).Any(step => Covers(pin, step * MathF.Tau / Steps)));

        // Returns the angle by which the tile turns until its centre hangs below the screw, or until it hits something.
        float FreeSwing((Vector3 Position, Vector3 Up) pin)
        {
            var (arm, down) = (tile.Seat.Translation - pin.Position, -Vector3.UnitY);
            arm -= pin.Up * Vector3.Dot(arm, pin.Up);
            down -= pin.Up * Vector3.Dot(down, pin.Up);
            float whole = MathF.Atan2(Vector3.Dot(Vector3.Cross(arm, down), pin.Up), Vector3.Dot(arm, down));
            int steps = 1;
            while (steps <= Steps && !Turned(pin, whole * steps / Steps, body => Touched(body).Any(other => other != number))) steps++;
            return MathF.Abs(whole) * (steps - 1) / Steps;
        }

        bool Covers((Vector3 Position, Vector3 Up) pin, float angle) => Turned(pin, angle, _ => heads.Any(head =>
        {
            Vector3 low = head.Position + head.Up * 0.037f, high = head.Position + head.Up * 0.107f;
            host.Runtime.Physics.OverlapCapsule(low, high, 0.02f, found, 1 << Moving);
            return found.Count > 0;
        }));

        bool Turned((Vector3 Position, Vector3 Up) pin, float angle, Predicate<SceneObject> predicate)
        {
            var turn = Matrix4x4.CreateTranslation(-pin.Position)
                * Matrix4x4.CreateFromAxisAngle(pin.Up, angle)
                * Matrix4x4.CreateTranslation(pin.Position);
            var moved = Add(number, tile.Shape.Hulls, tile.Seat * turn, Moving);
            bool answer = predicate(moved);
            moved.DestroyNow();
            return answer;
        }
    }

    public void Dispose() => host.Dispose();

    SceneObject Add(int number, Vector3[][] hulls, Matrix4x4 place, int layer)
    {
        var body = new SceneObject("Body")
        {
            Layer = layer,
            Transform = { LocalPosition = place.Translation, LocalRotation = Quaternion.CreateFromRotationMatrix(place) },
        };
        foreach (var hull in hulls) body.Add(new Collider { Points = hull });
        numbers[body] = number;
        return host.Runtime.Scenes.Persistent.Add(body);
    }

    HashSet<int> Touched(SceneObject body)
    {
        var all = new HashSet<int>();
        foreach (var collider in body.Components.OfType<Collider>())
        {
            host.Runtime.Physics.OverlapCollider(collider, found, Still);
            all.UnionWith(Found());
        }
        return all;
    }

    HashSet<int> Found() => [.. found.Select(collider => numbers[collider.Object])];
}
