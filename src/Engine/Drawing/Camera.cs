namespace Velkora.Engine.Drawing;

/// <summary>A camera that looks along its object's -z axis. The scene is drawn through the one that was enabled last.</summary>
public class Camera : Component
{
    /// <summary>The vertical field of view in degrees, for a 9:16 window. Taller windows see more above and below.</summary>
    public float FieldOfView { get; set; } = 30;

    /// <summary>
    /// If above 0, the projection is orthographic, and this is half the height of the view in world units, for a 9:16 window.
    /// </summary>
    public float OrthographicSize { get; set; }

    public float Near { get; set; } = 1;
    public float Far { get; set; } = 200;

    /// <summary>The matrix from world space to camera space, in which the camera looks along -z.</summary>
    public Matrix4x4 View => Matrix4x4.Invert(
        Matrix4x4.CreateFromQuaternion(Transform.Rotation) * Matrix4x4.CreateTranslation(Transform.Position), out var view)
        ? view : Matrix4x4.Identity;

    public Matrix4x4 Projection
    {
        get
        {
            float height = 2 * HalfHeight(1), width = height * Runtime.Screen.Aspect;
            return OrthographicSize > 0
                ? Matrix4x4.CreateOrthographic(width, height, Near, Far)
                : Matrix4x4.CreatePerspective(width * Near, height * Near, Near, Far);
        }
    }

    /// <summary>Returns half the height of the view, in world units, at this distance in front of the camera.</summary>
    public float HalfHeight(float distance)
    {
        float half = OrthographicSize > 0 ? OrthographicSize : distance * MathF.Tan(FieldOfView * MathF.PI / 360);
        return half * Runtime.Screen.Stretch;
    }

    /// <summary>
    /// Converts a point from world space to the window's points, measured from the upper left corner. Z is the distance
    /// from the camera along its line of sight.
    /// </summary>
    public Vector3 ToScreen(Vector3 point)
    {
        var seen = Vector4.Transform(new Vector4(point, 1), View * Projection);
        var screen = Runtime.Screen;
        return new((seen.X / seen.W + 1) / 2 * screen.Width, (1 - seen.Y / seen.W) / 2 * screen.Height, -Vector3.Transform(point, View).Z);
    }

    /// <summary>Returns the line of sight through a point of the window.</summary>
    public (Vector3 From, Vector3 Direction) Ray(Vector2 point)
    {
        var screen = Runtime.Screen;
        float half = HalfHeight(1);
        float x = (point.X / screen.Width * 2 - 1) * half * screen.Aspect, y = (1 - point.Y / screen.Height * 2) * half;
        var turn = Transform.Rotation;
        return OrthographicSize > 0
            ? (Transform.Position + Vector3.Transform(new(x, y, 0), turn), Vector3.Transform(-Vector3.UnitZ, turn))
            : (Transform.Position, Vector3.Normalize(Vector3.Transform(new(x, y, -1), turn)));
    }

    protected override void OnEnable() => Runtime.Stage.Cameras.Add(this);
    protected override void OnDisable() => Runtime.Stage.Cameras.Remove(this);
}
