namespace Velkora.Game.Board;

/// <summary>The canvases of the play view. Each fills it, so a point means the same on all of them.</summary>
static class PlayView
{
    public static RectTransform AddCanvas(this Scene scene, string name, Canvas canvas)
    {
        var rect = new RectTransform();
        scene.Add(new SceneObject(name, transform: rect)).Add(canvas);
        return rect;
    }

    /// <summary>Where the player sees a point of the world on this canvas, in whole units from its middle.</summary>
    public static Vector3 Project(this RectTransform canvas, Vector3 point)
    {
        var seen = canvas.ToLocal(point);
        var eye = canvas.ToLocal(canvas.Object.Runtime.Stage.Camera!.Transform.Position);
        var on = eye + (seen - eye) * eye.Z / (eye.Z - seen.Z);
        return new(MathF.Round(on.X), MathF.Round(on.Y), 0);
    }
}
