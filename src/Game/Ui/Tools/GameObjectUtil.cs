namespace Velkora.Game.Ui;

/// <summary>Places markers of the interface over things in the 3D world.</summary>
public static class GameObjectUtil
{
    /// <summary>Places a marker over something or, if that is out of view, at the edge of the screen in its direction.</summary>
    public static void SetCanvasPos(
        Transform transform, Vector3 offset, Camera gameCamera, Canvas parentCanvas, RectTransform targetRect, out bool parentOnScreen)
    {
        var (place, distance) = OnCanvas(transform.Position + offset, gameCamera);
        var room = (parentCanvas.Rect.Size - targetRect.Size) / 2;
        parentOnScreen = distance > 0 && MathF.Abs(place.X) < room.X && MathF.Abs(place.Y) < room.Y;
        if (!parentOnScreen)
        {
            if (distance < 0) place = -place;
            place *= Math.Min(room.X / MathF.Abs(place.X), room.Y / MathF.Abs(place.Y));
        }
        targetRect.Position = parentCanvas.Transform.ToWorld(new(place, 0));
    }

    /// <summary>Places a marker over something. The marker must be anchored to the centre of the canvas.</summary>
    public static void SetCanvasTarget(RectTransform rect, Transform target, Camera camera) =>
        rect.AnchoredPosition = OnCanvas(target.Position, camera).Place;

    /// <summary>
    /// Returns where a point in the world appears, in layout units from the centre of the screen, and how far away it is.
    /// </summary>
    static (Vector2 Place, float Distance) OnCanvas(Vector3 point, Camera camera)
    {
        var screen = camera.Runtime.Screen;
        var shown = camera.ToScreen(point);
        return (new Vector2(shown.X - screen.Width / 2f, screen.Height / 2f - shown.Y) / screen.PointsPerUnit, shown.Z);
    }
}
