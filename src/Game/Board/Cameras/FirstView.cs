namespace Velkora.Game.Board;

/// <summary>
/// The distance and height of the camera at the start of a level. The whole model just fits into its area, and stays on screen
/// while it rotates around its vertical axis.
/// </summary>
public readonly record struct FirstView(float Distance, float Height)
{
    /// <summary>The initial zoom of a level that doesn't set its own.</summary>
    public const float Zoom = 0.57f;

    /// <summary>The initial viewing angles in degrees: the camera looks down on the model, and sees its front and its right side.</summary>
    public const float Pitch = 18, Yaw = -28;

    /// <summary>The vertical centre of the model's area, as a share of the screen height from the top.</summary>
    public const float ScreenY = 0.566f;

    /// <summary>The area that the model fills, and the width that it may take up while it rotates, in layout units.</summary>
    const float ModelWidth = 990, ModelHeight = 1000, TurningWidth = 1050;

    /// <param name="points">The points of the model in its initial rotation, relative to the point that it rotates around.</param>
    public static FirstView Of(IEnumerable<Vector3> points)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Pitch));
        float side = HalfOf(ModelWidth), height = HalfOf(ModelHeight), reach = new Vector2(cos, 1 / HalfOf(TurningWidth)).Length();
        float lower = (2 * ScreenY - 1) * Screen.ReferenceHeight / ModelHeight; // nearer points appear farther from the window's centre
        float aside = 0, above = 0, below = 0;
        foreach (var point in points)
        {
            float near = point.Y * sin + point.Z * cos, up = point.Y * cos - point.Z * sin;
            aside = Math.Max(aside, near + MathF.Abs(point.X) / side);
            aside = Math.Max(aside, point.Y * sin + new Vector2(point.X, point.Z).Length() * reach);
            above = Math.Max(above, near * (1 - lower) + up / height);
            below = Math.Max(below, near * (1 + lower) - up / height);
        }
        return new(Math.Max(aside, (above + below) / 2), (above - below) / 2 * height);
    }

    /// <summary>
    /// Returns how wide a screw head appears on a toy, in points of a window that is 540 points wide. This is the median over all
    /// plates that face the player, whether they have screws yet or not. Wide heads appear wider than this.
    /// </summary>
    public static float HeadWidth(Toy toy)
    {
        const float WindowWidth = 540;
        var yaw = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Yaw));
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(Pitch)) * yaw;
        var middle = toy.Middle;
        float distance = Of(toy.Corners.Select(corner => Vector3.Transform(corner - middle, yaw))).Distance;
        float[] depths =
        [
            .. from plate in toy.Plates
               where Vector3.Transform(Vector3.UnitZ, turn * plate.Rotation).Z > 0
               select distance - Vector3.Transform(plate.Position - middle, turn).Z into depth
               orderby depth
               select depth,
        ];
        return ScrewShape.HeadRadius / HalfOf(Screen.UnitsWide) / depths[depths.Length / 2] * WindowWidth;
    }

    /// <summary>Returns half the world size that takes up the given number of layout units at a distance of 1.</summary>
    static float HalfOf(float units) =>
        units / Screen.ReferenceHeight * MathF.Tan(CameraController.FieldOfView(Zoom) * MathF.PI / 360);
}
