using SkiaSharp;
using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Takes pictures of a model as the game shows it.</summary>
public sealed class Studio : IDisposable
{
    const float FieldOfView = 26;

    static readonly Color shade = Color.Hex("#4A3796");

    readonly HeadlessHost host = new(content: Sources.Content.Folder);
    readonly SceneObject stand = new("Stand");
    readonly Camera camera;
    readonly Label title;
    readonly Vector3[] points;
    readonly RandomSource random = new(1);
    readonly int screwCount;

    public Studio(LevelRecipe model)
    {
        var scene = host.Runtime.Scenes.Persistent;
        camera = scene.Add(new SceneObject("Camera")).Add(new Camera { FieldOfView = FieldOfView });
        scene.Add(stand);
        var canvas = (RectTransform)scene.Add(new SceneObject("Titles", transform: new RectTransform())).Transform;
        canvas.Object.Add(new Canvas { Order = 1 });
        title = new Label { Style = Lettering.Outlined(150, 17, 13, 4) };
        canvas.Add(Place.Bottom(300, bottom: 30), title);
        var toy = model.Build();
        screwCount = toy.Screws.Count;
        LevelModel.Build(toy, new LevelData { model = model }).Transform.SetParent(stand.Transform, keepWorld: false);
        foreach (var decoration in stand.AllBelow<DecorateObject>())
            foreach (var look in decoration.ColorVariants[1..]) look.Active = false;
        points = [.. stand.AllBelow<Collider>().SelectMany(collider => collider.Points.Select(collider.Transform.ToWorld))];
    }

    /// <summary>Removes plates in an order that a player could, until this share of the screws is gone.</summary>
    public void RemovePlates(float share)
    {
        var pieces = stand.AllBelow<LevelObject>().Where(piece => piece.Object.Active).ToList();
        while (pieces.Sum(piece => piece.RelevantScrews.Count) > (1 - share) * screwCount)
        {
            var free = pieces.FindAll(piece => piece.RelevantScrews.All(screw => !screw.GetAllBlockedObject().Any(pieces.Contains)));
            var next = random.Pick(free.Count > 0 ? free : pieces);
            pieces.Remove(next);
            next.Object.Active = false;
            foreach (var screw in next.RelevantScrews) screw.Object.Active = false;
        }
        foreach (var decoration in stand.AllBelow<DecorateObject>())
            decoration.Object.Active = decoration.HingeScrews.Exists(screw => screw.Object.Active);
    }

    /// <param name="yaw">Degrees by which the model is turned to the left.</param>
    /// <param name="pitch">The angle at which the camera looks down on the model, in degrees.</param>
    public SKBitmap Take(int width, int height, float yaw, float pitch, string name = "", (float, Color)[]? background = null)
    {
        float fill = name == "" ? 0.9f : 0.74f, lift = name == "" ? 0 : 0.07f;
        title.Text = name;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, pitch * MathF.PI / 180)
            * Quaternion.CreateFromAxisAngle(Vector3.UnitY, -yaw * MathF.PI / 180);
        stand.Transform.LocalRotation = turn;
        float reach = fill * MathF.Tan(FieldOfView * MathF.PI / 360);
        float far = points
            .Select(point => Vector3.Transform(point, turn))
            .Max(seen => seen.Z + Math.Max(MathF.Abs(seen.X) * height / width, MathF.Abs(seen.Y)) / reach);
        camera.Transform.Position = new(0, -2 * lift * far * MathF.Tan(FieldOfView * MathF.PI / 360), far);

        var stage = host.Runtime.Stage;
        float unit = Screen.ReferenceHeight / 2 / MathF.Tan(FieldOfView * MathF.PI / 360) / far;
        float below = points.Max(point => -Vector3.Transform(point, turn).Y) * unit;
        float half = points.Max(point => MathF.Abs(Vector3.Transform(point, turn).X)) * unit;
        stage.Background = background ?? [(0, Color.Hex("#D3E2FF")), (1, Color.Hex("#B4CBFF"))];
        Vector2 foot = new(540, (0.5f - lift) * Screen.ReferenceHeight + below), size = new(1.15f * half, 0.3f * half);
        stage.Glows = [new(foot, size, (0, shade.WithAlpha(0.3f)), (0.55f, shade.WithAlpha(0.12f)), (1, shade.WithAlpha(0)))];
        return host.Picture(width, height);
    }

    public void Dispose() => host.Dispose();
}
