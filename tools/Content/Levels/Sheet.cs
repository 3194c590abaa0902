using SkiaSharp;

namespace Velkora.Content.Levels;

/// <summary>Shows a model as the game does, from wherever one likes.</summary>
public sealed class Studio : IDisposable
{
    readonly HeadlessHost host = new(content: Sources.Content.Folder);
    readonly SceneObject stand = new("Stand");
    readonly Camera camera;

    public Studio()
    {
        var scene = host.Runtime.Scenes.Persistent;
        camera = scene.Add(new SceneObject("Camera")).Add<Camera>();
        scene.Add(stand);
    }

    /// <param name="yaw">Degrees by which the model is turned to the right.</param>
    /// <param name="pitch">Degrees by which one looks down on it.</param>
    public SKBitmap Picture(LevelRecipe recipe, int size, float yaw, float pitch, params (float, Color)[] background)
    {
        foreach (var child in stand.Transform.Children.ToArray()) child.Object.DestroyNow();
        var toy = recipe.Build();
        LevelModel.Build(toy, new LevelData()).Transform.SetParent(stand.Transform, keepWorld: false);
        stand.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, pitch * MathF.PI / 180) * Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * MathF.PI / 180);
        camera.Transform.Position = new(0, 0, 6);
        camera.FieldOfView = 28;
        host.Runtime.Stage.Background = background;
        return host.Picture(size, size);
    }

    public void Dispose() => host.Dispose();
}
