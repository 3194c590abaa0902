namespace Velkora.Game.Ui;

/// <summary>Lays marks of the interface over things of the world.</summary>
public static class GameObjectUtil
{
    /// <summary>Puts the mark over the thing or, when that can't be seen, at the border of the screen towards it.</summary>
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

    /// <summary>Puts the mark, which hangs on the canvas's middle, over the thing.</summary>
    public static void SetCanvasTarget(RectTransform rect, Transform target, Camera camera) =>
        rect.AnchoredPosition = OnCanvas(target.Position, camera).Place;

    /// <summary>Where a point of the world shows, from the middle of the screen in units of the layout, and how far away it is.</summary>
    static (Vector2 Place, float Distance) OnCanvas(Vector3 point, Camera camera)
    {
        var screen = camera.Runtime.Screen;
        var shown = camera.ToScreen(point);
        return (new Vector2(shown.X - screen.Width / 2f, screen.Height / 2f - shown.Y) / screen.PointsPerUnit, shown.Z);
    }
}
