using Velkora.Game.App.Loading;
using Velkora.Game.Board.Shapes;

namespace Velkora.Game.Board;

/// <summary>The house that greets the player. It can be turned, looked at closely and taken apart.</summary>
public sealed class FirstToy : Component, IUpdate, IPhysicsUpdate
{
    const int PlateLayer = 1, ScrewLayer = 2, Plates = 1 << PlateLayer, Screws = 1 << ScrewLayer;

    /// <summary>The share of the way that the toy makes up in a second while a finger leads it, and once it is let go.</summary>
    const float Follow = 10, Glide = 3.5f;

    /// <summary>How quickly it changes its speed.</summary>
    const float Lightness = 40;

    const float TapDrift = 12, TapSeconds = 0.45f, SecondsToIdle = 5, IdleSpeed = 0.17f;
    const float FarthestZoom = 0.8f, NearestZoom = 1.9f;

    readonly List<Collider> found = [];
    float distance, zoom = 1, wantedZoom = 1;

    /// <summary>Radians that the toy has yet to turn about the window's axes.</summary>
    Vector2 coming = new(0, 2.5f), speed;

    int? pointer;
    Vector2 last;
    float drift;
    double touched;

    public required Camera Camera { get; init; }
    public required Body Body { get; init; }

    sealed class Plate : Component
    {
        public required ToyPlate Shape { get; init; }
        public required MeshRenderer Shadow { get; init; }
        public List<Screw> Screws { get; } = [];
        public bool HasFallen { get; set; }
    }

    sealed class Screw : Component
    {
        public required Plate Plate { get; init; }
        public required MeshRenderer Head { get; init; }
        public required MeshRenderer Thread { get; init; }
        public required MeshRenderer Shadow { get; init; }
    }

    public static void Build(Scene scene) => Build(scene, Json.Read<LevelData>(Runtime.Current.Content.Bytes("levels/main/level_11.json")).model.Build());

    public static void Build(Scene scene, Toy toy)
    {
        var (stage, violet) = (Runtime.Current.Stage, Color.Hex("#4A3796"));
        stage.Background = [(0, Color.Hex("#86B2F7")), (0.45f, Color.Hex("#BCD2FC")), (0.8f, Color.Hex("#EBDCFA")), (1, Color.Hex("#F6D9E8"))];
        stage.Glows =
        [
            new(new(540, 1037), new(900, 800), (0, Color.White.WithAlpha(0.75f)), (1, Color.White.WithAlpha(0))),
            new(new(540, 1488), new(480, 120), (0, violet.WithAlpha(0.4f)), (0.55f, violet.WithAlpha(0.16f)), (1, violet.WithAlpha(0))),
        ];
        var camera = scene.Add(new SceneObject("Camera")).Add<Camera>();
        var root = new SceneObject("Toy");
        root.Add(new FirstToy { Camera = camera, Body = root.Add(new Body { Kind = BodyKind.Kinematic }) }).Fill(toy);
        scene.Add(root);
    }

    protected override void OnStart() => SceneLoader.Instance?.OnSceneLoadReadyEvent();

    public void Update()
    {
        var input = Runtime.Input;
        for (int i = 0; i < input.Events.Count; i++) Take(input.Events[i]);
        Zoom(input.Wheel, Runtime.Clock.Delta);
    }

    public void PhysicsUpdate()
    {
        if (pointer == null && Runtime.Clock.RealTime - touched > SecondsToIdle) coming.Y = Math.Max(coming.Y, IdleSpeed / Glide);
        if (coming.LengthSquared() < 1e-8f) return;
        speed += (coming * (pointer != null ? Follow : Glide) - speed) * (1 - MathF.Exp(-Lightness * Clock.Step));
        var now = speed * Clock.Step;
        coming -= now;
        Body.TurnTo(Yaw(now.Y) * Pitch(now.X) * Transform.Rotation);
    }

    void Take(PointerEvent happened)
    {
        if (pointer is { } held && held != happened.Pointer) return;
        switch (happened.Phase)
        {
            case PointerPhase.Down:
                (pointer, last, drift, touched) = (happened.Pointer, happened.Position, 0, Runtime.Clock.RealTime);
                coming = speed / Follow; // a toy that is on the move is caught gently
                break;
            case PointerPhase.Move when pointer != null:
                var way = happened.Position - last;
                last = happened.Position;
                drift += way.Length();
                coming += new Vector2(way.Y, way.X) * (MathF.PI / (Screen.UnitsWide * Runtime.Screen.PointsPerUnit));
                break;
            case PointerPhase.Up or PointerPhase.Cancel when pointer != null:
                pointer = null;
                coming = speed / Glide; // goes on as fast as it turned
                double now = Runtime.Clock.RealTime;
                if (happened.Phase == PointerPhase.Up && drift < TapDrift && now - touched < TapSeconds) Tap(happened.Position);
                touched = now;
                break;
        }
    }

    void Zoom(float wheel, float seconds)
    {
        wantedZoom = Math.Clamp(wantedZoom * MathF.Pow(1.12f, wheel), FarthestZoom, NearestZoom);
        if (MathF.Abs(wantedZoom - zoom) < 1e-4f) return;
        zoom += (wantedZoom - zoom) * (1 - MathF.Exp(-12 * seconds));
        Camera.Transform.Position = Camera.Transform.Position with { Z = distance / zoom };
    }

    void Tap(Vector2 point)
    {
        var (from, direction) = Camera.Ray(point);
        if (!Runtime.Physics.Raycast(from, direction, out var hit, mask: Plates | Screws) || hit.Collider.Get<Screw>() is not { } screw) return;
        var place = screw.Transform;
        Runtime.Physics.OverlapCapsule(place.Position + place.Up * 0.05f, place.Position + place.Up * 0.1f, 0.01f, found, Plates);
        if (found.Count > 0) screw.Head.Transform.PunchRotation(new(0, 25, 0), 0.4f);
        else screw.StartRoutine(Unscrew(screw));
    }

    IEnumerator Unscrew(Screw screw)
    {
        const float Out = 0.2f, OutSeconds = 0.35f, FlightSeconds = 0.55f;
        screw.Get<Collider>()!.Enabled = screw.Shadow.Enabled = false;
        screw.Thread.Enabled = true;
        (screw.Head.Mesh, screw.Head.VisibleSide) = (ScrewShape.LargeHead, null);
        screw.Plate.Screws.Remove(screw);

        var place = screw.Transform;
        var hole = new SceneObject("Hole", screw.Plate.Transform);
        (hole.Transform.Position, hole.Transform.Rotation) = (place.Position, place.Rotation);
        hole.Add(new MeshRenderer { Mesh = ScrewShape.Hole, Material = ToyMaterials.Hole, Tint = ToyMaterials.HoleTint, VisibleSide = Vector3.UnitY });

        screw.Head.Transform.PunchScale(new(0.15f, -0.3f, 0.15f), 0.25f);
        screw.Head.Transform.TurnBy(Vector3.UnitY, 720, OutSeconds);
        yield return place.MoveLocalTo(place.LocalPosition + Vector3.Transform(Vector3.UnitY * Out, place.LocalRotation), OutSeconds).Ease(Ease.OutCubic);

        LetGo(screw.Plate);
        place.SetParent(null);
        Spray(place.Position, place.Rotation);
        Vector3 from = place.Position, exit = new(from.X * 0.3f, 2.8f, 1.5f);
        var bow = Vector3.Lerp(from, exit, 0.4f) + new Vector3(MathF.CopySign(0.4f, from.X) - from.X * 0.4f, 0, 0.5f);
        place.TurnTo(Pitch(0.9f) * Yaw(0.4f), FlightSeconds);
        place.ScaleTo(1.7f, FlightSeconds);
        yield return place.Follow(Curve.Through(from, bow, exit), FlightSeconds).Ease(Ease.InQuad);
        screw.Object.Destroy();
    }

    void Spray(Vector3 position, Quaternion rotation)
    {
        var sparks = new SceneObject("Sparks") { Transform = { Position = position, Rotation = rotation } };
        sparks.Add(new ParticleEmitter
        {
            Burst = 9, Duration = 0, Life = (0.3f, 0.55f), Speed = (0.5f, 1.1f), Size = (0.05f, 0.1f), Spin = (0, 120), Angle = 70, Drag = 3,
            Tints = [Color.White, Color.Hex("#FFF2A8")], WhenDone = ParticleEnd.Destroyed,
        });
        Object.Scene!.Add(sparks);
    }

    /// <summary>A plate on its last screw swings about it where there is room; without any it falls.</summary>
    void LetGo(Plate plate)
    {
        if (plate.HasFallen || plate.Screws.Count > 1 || plate.Screws.Count == 1 && plate.Shape.Shell == 0) return;
        var place = plate.Transform;
        place.SetParent(null);
        var body = plate.Get<Body>() ?? plate.Object.Add(new Body { Kind = BodyKind.Dynamic });
        var hinge = plate.Get<HingeJoint>();
        if (plate.Screws is [var pin])
        {
            if (hinge == null) plate.Object.Add(new HingeJoint { Connected = Body, Anchor = place.ToLocal(pin.Transform.Position) });
            return;
        }
        hinge?.DestroyNow();
        plate.HasFallen = true;
        plate.Shadow.Enabled = false;
        plate.Get<MeshRenderer>()!.VisibleSide = null;
        body.Velocity = place.Front * 0.6f + new Vector3(0, 0.6f, 1.2f);
        body.AngularVelocity = new(2, 0.5f, 0.8f);
        plate.StartRoutine(Fade(plate));
    }

    static IEnumerator Fade(Plate plate)
    {
        yield return Wait.Seconds(1.5f);
        foreach (var shown in plate.Object.AllBelow<MeshRenderer>()) shown.FadeTo(0, 0.3f);
        yield return Wait.Seconds(0.3f);
        plate.Object.Destroy();
    }

    /// <summary>Puts the toy's pieces together and the camera where it sees them all.</summary>
    void Fill(Toy toy)
    {
        const float Width = 990, Height = 960, Middle = 1068;
        var points = toy.Plates.SelectMany(plate => plate.Shape.Body.Vertices.Select(vertex => plate.Position + Vector3.Transform(vertex.Position, plate.Rotation))).ToArray();
        var middle = new SceneObject("Middle", Transform) { Transform = { LocalPosition = -Bounds.Of(points).Center } }.Transform;
        var start = Pitch(0.3f) * Yaw(-0.5f);
        Transform.LocalRotation = Yaw(-coming.Y) * start;
        var seen = Bounds.Of(points.Select(point => Vector3.Transform(point + middle.LocalPosition, start)));
        float unit = Math.Max(seen.Size.X / Width, seen.Size.Y / Height);
        distance = Screen.ReferenceHeight * unit / 2 / MathF.Tan(Camera.FieldOfView * MathF.PI / 360) + seen.Max.Z / 5;
        Camera.Transform.Position = new(0, (Middle - Screen.ReferenceHeight / 2) * unit, distance);

        foreach (var core in toy.Cores)
        {
            var made = new SceneObject("Core", middle) { Layer = PlateLayer };
            made.Add(new MeshRenderer { Mesh = core.Mesh, Material = ToyMaterials.Wood, Tint = Tints.Of(core.Tint) });
            foreach (var hull in core.Hulls) made.Add(new Collider { Points = hull });
        }
        var plates = toy.Plates.Select(plate => Add(plate, middle)).ToArray();
        foreach (var screw in toy.Screws) Add(screw, plates[screw.Plate], middle);
    }

    static Plate Add(ToyPlate plate, Transform parent)
    {
        var made = new SceneObject("Plate", parent) { Layer = PlateLayer, Transform = { LocalPosition = plate.Position, LocalRotation = plate.Rotation } };
        made.Add(new MeshRenderer { Mesh = plate.Shape.Body, Material = ToyMaterials.Plastic, Tint = Tints.Of(plate.Tint), VisibleSide = plate.VisibleSide });
        foreach (var hull in plate.Shape.Hulls) made.Add(new Collider { Points = hull });
        return made.Add(new Plate { Shape = plate, Shadow = made.Add(new MeshRenderer { Mesh = plate.Shape.Skirt, Material = ToyMaterials.PlateShadow, VisibleSide = plate.ShadowSide }) });
    }

    static void Add(ToyScrew screw, Plate plate, Transform parent)
    {
        var made = new SceneObject("Screw", parent) { Layer = ScrewLayer, Transform = { LocalPosition = screw.Position, LocalRotation = screw.Rotation } };
        var head = new SceneObject("Head", made.Transform);
        var color = ScrewColors.Of(screw.Color);
        made.Add(Collider.Box(new(0.16f, 0.08f, 0.16f), new(0, 0.02f, 0), isSolid: false));
        plate.Screws.Add(made.Add(new Screw
        {
            Plate = plate,
            Head = head.Add(new MeshRenderer { Mesh = ScrewShape.Head, Material = ToyMaterials.Screw, Tint = color, VisibleSide = Vector3.UnitY }),
            Thread = head.Add(new MeshRenderer { Mesh = ScrewShape.Thread, Material = ToyMaterials.Screw, Tint = color, Enabled = false }),
            Shadow = made.Add(new MeshRenderer { Mesh = ScrewShape.Skirt, Material = ToyMaterials.ScrewShadow, VisibleSide = Vector3.UnitY, Enabled = screw.HasShadow }),
        }));
    }

    static Quaternion Yaw(float angle) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle);
    static Quaternion Pitch(float angle) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, angle);
}
