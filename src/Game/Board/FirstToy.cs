using Velkora.Game.App.Loading;
using Velkora.Game.Board.Shapes;
using static Velkora.Game.Board.Shapes.Tint;

namespace Velkora.Game.Board;

/// <summary>The house that greets the player. It can be turned, looked at closely and taken apart.</summary>
public sealed class FirstToy : Component, IUpdate
{
    /// <summary>How quickly the toy follows the finger, and how quickly it comes to rest once let go; a second's share.</summary>
    const float Follow = 16, Glide = 3.5f;

    const float TapDrift = 12, TapSeconds = 0.45f;
    const float NearestZoom = 1.9f, FarthestZoom = 0.8f;

    readonly List<Screw> screws = [];
    readonly List<Plate> plates = [];
    Camera camera = null!;
    float distance;

    /// <summary>Radians that the toy has yet to turn about the window's two axes.</summary>
    Vector2 coming = new(0, 2.5f);
    float zoom = 1, wantedZoom = 1;

    int? pointer;
    Vector2 last;
    float drift;
    double pressed;

    sealed record Screw(SceneObject Object, SceneObject Head, MeshRenderer Thread, MeshRenderer Shadow, Plate Plate)
    {
        public bool IsLoose { get; set; }
    }

    sealed record Plate(SceneObject Object, ToyPlate Shape)
    {
        public int Screws { get; set; }
    }

    public static void Build(Scene scene)
    {
        var runtime = Runtime.Current;
        runtime.Stage.Background = [(0, Color.Hex("#86B2F7")), (0.45f, Color.Hex("#BCD2FC")), (0.8f, Color.Hex("#EBDCFA")), (1, Color.Hex("#F6D9E8"))];
        var violet = Color.Hex("#4A3796");
        runtime.Stage.Glows =
        [
            new(new(540, 1037), new(900, 800), (0, Color.White.WithAlpha(0.75f)), (1, Color.White.WithAlpha(0))),
            new(new(540, 1488), new(480, 120), (0, violet.WithAlpha(0.4f)), (0.55f, violet.WithAlpha(0.16f)), (1, violet.WithAlpha(0))),
        ];
        var eye = scene.Add(new SceneObject("Camera"));
        scene.Add(new SceneObject("Toy")).Add(new FirstToy { camera = eye.Add<Camera>() }).Fill(House.Build());
    }

    protected override void OnStart() => SceneLoader.Instance?.OnSceneLoadReadyEvent();

    public void Update()
    {
        var input = Runtime.Input;
        for (int i = 0; i < input.Events.Count; i++) Take(input.Events[i]);
        Turn(Runtime.Clock.Delta);
        Zoom(input.Wheel, Runtime.Clock.Delta);
    }

    void Fill(Toy toy)
    {
        const float Width = 990, Height = 960, Middle = 1068;
        var points = toy.Plates.SelectMany(plate => plate.Shape.Body.Vertices.Select(vertex => plate.Position + Vector3.Transform(vertex.Position, plate.Rotation))).ToArray();
        var middle = new SceneObject("Middle", Transform) { Transform = { LocalPosition = -Bounds.Of(points).Center } }.Transform;
        var start = Pitch(0.3f) * Yaw(-0.5f);
        Transform.LocalRotation = Yaw(-coming.Y) * start;
        var seen = Bounds.Of(points.Select(point => Vector3.Transform(point + middle.LocalPosition, start)));
        float unit = Math.Max(seen.Size.X / Width, seen.Size.Y / Height);
        distance = Screen.ReferenceHeight * unit / 2 / MathF.Tan(camera.FieldOfView * MathF.PI / 360) + seen.Max.Z / 5;
        camera.Transform.Position = new(0, (Middle - Screen.ReferenceHeight / 2) * unit, distance);

        foreach (var core in toy.Cores)
            new SceneObject("Core", middle).Add(new MeshRenderer { Mesh = core.Mesh, Material = ToyMaterials.Wood, Tint = Tints.Of(core.Tint) });
        foreach (var plate in toy.Plates) plates.Add(Add(plate, middle));
        foreach (var screw in toy.Screws) screws.Add(Add(screw, middle));
    }

    static Plate Add(ToyPlate plate, Transform parent)
    {
        var shown = new SceneObject("Plate", parent) { Transform = { LocalPosition = plate.Position, LocalRotation = plate.Rotation } };
        shown.Add(new MeshRenderer { Mesh = plate.Shape.Body, Material = ToyMaterials.Plastic, Tint = Tints.Of(plate.Tint) });
        shown.Add(new MeshRenderer { Mesh = plate.Shape.Skirt, Material = ToyMaterials.PlateShadow });
        return new(shown, plate);
    }

    Screw Add(ToyScrew screw, Transform parent)
    {
        var shown = new SceneObject("Screw", parent) { Transform = { LocalPosition = screw.Position, LocalRotation = screw.Rotation } };
        var color = ScrewColors.Of(screw.Color);
        var head = new SceneObject("Head", shown.Transform);
        head.Add(new MeshRenderer { Mesh = ScrewShape.Head, Material = ToyMaterials.Screw, Tint = color, VisibleSide = Vector3.UnitY });
        var thread = head.Add(new MeshRenderer { Mesh = ScrewShape.Thread, Material = ToyMaterials.Screw, Tint = color, Enabled = false });
        var shadow = shown.Add(new MeshRenderer { Mesh = ScrewShape.Skirt, Material = ToyMaterials.ScrewShadow, VisibleSide = Vector3.UnitY });
        var plate = plates[screw.Plate];
        plate.Screws++;
        return new(shown, head, thread, shadow, plate);
    }

    void Take(PointerEvent happened)
    {
        if (pointer is { } held && held != happened.Pointer) return;
        switch (happened.Phase)
        {
            case PointerPhase.Down:
                (pointer, last, drift, pressed) = (happened.Pointer, happened.Position, 0, Runtime.Clock.RealTime);
                break;
            case PointerPhase.Move when pointer != null:
                var way = happened.Position - last;
                last = happened.Position;
                drift += way.Length();
                coming += new Vector2(way.Y, way.X) * (MathF.PI / (Screen.UnitsWide * Runtime.Screen.PointsPerUnit));
                break;
            case PointerPhase.Up or PointerPhase.Cancel when pointer != null:
                pointer = null;
                coming *= Follow / Glide; // goes on as fast as it turned
                if (happened.Phase == PointerPhase.Up && drift < TapDrift && Runtime.Clock.RealTime - pressed < TapSeconds) Tap(happened.Position);
                break;
        }
    }

    void Turn(float seconds)
    {
        if (coming.LengthSquared() < 1e-8f) return;
        var now = coming * (1 - MathF.Exp(-(pointer != null ? Follow : Glide) * seconds));
        coming -= now;
        Transform.LocalRotation = Quaternion.Normalize(Yaw(now.Y) * Pitch(now.X) * Transform.LocalRotation);
    }

    static Quaternion Yaw(float angle) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle);
    static Quaternion Pitch(float angle) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, angle);

    void Zoom(float wheel, float seconds)
    {
        wantedZoom = Math.Clamp(wantedZoom * MathF.Pow(1.12f, wheel), FarthestZoom, NearestZoom);
        if (MathF.Abs(wantedZoom - zoom) < 1e-4f) return;
        zoom += (wantedZoom - zoom) * (1 - MathF.Exp(-12 * seconds));
        camera.Transform.Position = camera.Transform.Position with { Z = distance / zoom };
    }

    void Tap(Vector2 point)
    {
        var (from, direction) = camera.Ray(point);
        Screw? best = null;
        float nearest = 0.08f;
        foreach (var screw in screws)
        {
            var to = screw.Object.Transform.Position - from;
            float along = Vector3.Dot(to, direction), away = (to - direction * along).Length();
            if (screw.IsLoose || away > nearest || Vector3.Dot(screw.Object.Transform.Up, direction) > 0) continue;
            if (IsCovered(from, direction, along - 0.06f, screw.Plate)) continue;
            (best, nearest) = (screw, away);
        }
        if (best == null) return;
        var place = best.Object.Transform;
        if (IsCovered(place.Position, place.Up, 0.07f, best.Plate)) best.Head.Transform.PunchRotation(new(0, 25, 0), 0.4f);
        else StartRoutine(Unscrew(best));
    }

    /// <summary>True when a plate other than the given one lies on the way.</summary>
    bool IsCovered(Vector3 from, Vector3 direction, float length, Plate except)
    {
        foreach (var plate in plates)
            if (plate != except && plate.Screws > 0 && Crosses(plate, from, direction, length)) return true;
        return false;
    }

    static bool Crosses(Plate plate, Vector3 from, Vector3 direction, float length)
    {
        var box = plate.Shape.Shape.Body.Bounds;
        var place = plate.Object.Transform;
        var back = Quaternion.Inverse(place.Rotation);
        Vector3 start = Vector3.Transform(from - place.Position, back), way = Vector3.Transform(direction, back);
        Vector3 one = (box.Min - start) / way, other = (box.Max - start) / way;
        Vector3 first = Vector3.Min(one, other), last = Vector3.Max(one, other);
        float enters = Math.Max(Math.Max(first.X, first.Y), Math.Max(first.Z, 0)), leaves = Math.Min(Math.Min(last.X, last.Y), Math.Min(last.Z, length));
        return enters < leaves;
    }

    IEnumerator Unscrew(Screw screw)
    {
        screw.IsLoose = screw.Thread.Enabled = true;
        screw.Shadow.Enabled = false;
        var place = screw.Object.Transform;
        var head = screw.Head.Transform;
        head.TurnBy(Vector3.UnitY, 720, 0.35f);
        yield return place.MoveLocalTo(place.LocalPosition + Vector3.Transform(Vector3.UnitY * 0.2f, place.LocalRotation), 0.35f).Ease(Ease.OutCubic);

        if (--screw.Plate.Screws == 0) StartRoutine(Drop(screw.Plate));
        place.SetParent(null);
        var from = place.Position;
        var exit = new Vector3(from.X * 0.3f, 2.8f, 1.5f);
        place.TurnTo(Quaternion.CreateFromYawPitchRoll(0, 0.9f, 0.4f), 0.5f);
        place.ScaleTo(1.7f, 0.5f);
        yield return place.Follow(Curve.Through(from, Vector3.Lerp(from, exit, 0.4f) + new Vector3(MathF.CopySign(0.4f, from.X), 0, 0.5f), exit), 0.55f).Ease(Ease.InQuad);
        screw.Object.Destroy();
    }

    /// <summary>Lets a plate fall out of the picture.</summary>
    IEnumerator Drop(Plate plate)
    {
        var place = plate.Object.Transform;
        place.SetParent(null);
        var speed = place.Front * 0.9f + Vector3.UnitY * 0.5f;
        var spin = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, place.Front) + new Vector3(0.1f, 0.2f, 0.3f));
        while (place.Position.Y > -4)
        {
            float seconds = Runtime.Clock.Delta;
            speed.Y -= 7 * seconds;
            place.Position += speed * seconds;
            place.Rotation = Quaternion.CreateFromAxisAngle(spin, 2.5f * seconds) * place.Rotation;
            yield return null;
        }
        plate.Object.Destroy();
    }

    static Recipe House { get; } = new()
    {
        Seed = 5,
        Colors = [MyColor.YELLOW, MyColor.GREEN, MyColor.RED, MyColor.PURPLE, MyColor.BLUE, MyColor.ORANGE],
        Parts =
        [
            new Prism
            {
                Corners = Polygon.Rectangle(1.3f, 0.84f), Depth = 1.06f, At = new(0, 0.42f, 0),
                Skin = new() { Tints = [Cream, Vanilla] }, Faces = { [0] = null, [2] = null },
                Details =
                [
                    new() { Face = Part.Cap, Corners = Polygon.Arch(0.34f, 0.56f, new(-0.36f, -0.42f)), Tint = Cocoa, Color = MyColor.YELLOW, Corner = 0.05f, Spots = [new(-0.27f, -0.16f)] },
                    new() { Face = Part.Cap, Corners = Polygon.Rectangle(0.38f, 0.36f, new(0.28f, 0.1f)), Tint = Sky, Screws = 2, Corner = 0.09f },
                    new() { Face = 1, Corners = Polygon.Rectangle(0.36f, 0.42f), Tint = Sky, Screws = 2, Corner = 0.1f },
                ],
            },
            new Prism
            {
                Corners = [new(-0.85f, 0), new(0.85f, 0), new(0, 0.74f)], Depth = 1.3f, At = new(0, 0.86f, 0),
                Skin = new() { Tints = [Salmon, Coral] }, Faces = { [0] = null, [Part.Base] = null, [Part.Cap] = new() { Tints = [Peach, Vanilla] } },
                Details =
                [
                    new() { Face = Part.Cap, Corners = Polygon.Round(0.14f, 20, new(0, 0.26f)), Tint = Sky, Screws = 1, Corner = 0.1f },
                    new() { Face = 1, Corners = Polygon.Rectangle(0.54f, 0.58f, new(-0.28f, 0.34f)), Tint = Coral, Screws = 4 },
                    new() { Face = 1, Corners = Polygon.Rectangle(0.46f, 0.46f, new(0.27f, 0.37f)), Tint = Salmon, Screws = 2 },
                ],
            },
            new Prism
            {
                Corners = Polygon.Rectangle(0.27f, 0.27f), Depth = 0.58f, At = new(0.4f, 1.42f, -0.24f), Axis = Axis.Up,
                Skin = new() { Tints = [Lilac] }, Faces = { [Part.Base] = null },
            },
        ],
    };
}
