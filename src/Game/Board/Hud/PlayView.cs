namespace Velkora.Game.Board;

/// <summary>
/// Helpers for the canvases of the play view. Each canvas fills the view, so a point has the same coordinates on all of them.
/// </summary>
static class PlayView
{
    public static RectTransform AddCanvas(this Scene scene, string name, Canvas canvas)
    {
        var rect = new RectTransform();
        scene.Add(new SceneObject(name, transform: rect)).Add(canvas);
        return rect;
    }

    /// <summary>Returns where the player sees a world position on this canvas, in whole units from its centre.</summary>
    public static Vector3 Project(this RectTransform canvas, Vector3 point)
    {
        var seen = canvas.ToLocal(point);
        var eye = canvas.ToLocal(canvas.Object.Runtime.Stage.Camera!.Transform.Position);
        var on = eye + (seen - eye) * eye.Z / (eye.Z - seen.Z);
        return new(MathF.Round(on.X), MathF.Round(on.Y), 0);
    }
}
