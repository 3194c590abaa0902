namespace Velkora.Game.Board;

/// <summary>
/// From how far away, and from how high, one sees a model as its level begins: all of it just fits into its room, and stays
/// within the window while it turns about its upright axis.
/// </summary>
public readonly record struct FirstView(float Distance, float Height)
{
    /// <summary>How close the view is where the level doesn't say.</summary>
    public const float Zoom = 0.57f;

    /// <summary>One looks down on the model by so many degrees, and sees its front and its right side.</summary>
    public const float Pitch = 18, Yaw = -28;

    /// <summary>How high the middle of its room is, as a share from the upper edge.</summary>
    public const float ScreenY = 0.566f;

    /// <summary>The room that the model fills, and the width that it may take while it turns, in units of the view.</summary>
    const float ModelWidth = 990, ModelHeight = 1000, TurningWidth = 1050;

    /// <param name="points">Of the model as it stands there, around the point that it turns about.</param>
    public static FirstView Of(IEnumerable<Vector3> points)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Pitch));
        float side = HalfOf(ModelWidth), height = HalfOf(ModelHeight), reach = new Vector2(cos, 1 / HalfOf(TurningWidth)).Length();
        float lower = (2 * ScreenY - 1) * Screen.ReferenceHeight / ModelHeight; // what is nearer shows farther from the window's middle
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
    /// How wide a screw's head shows on a toy, in points of a window that is 540 wide: the median of all plates that look at the
    /// player, whether they have screws yet or not. Wide heads show wider than this.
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

    /// <summary>Half the width or height that takes so many units of the view, a unit of the world away.</summary>
    static float HalfOf(float units) =>
        units / Screen.ReferenceHeight * MathF.Tan(CameraController.FieldOfView(Zoom) * MathF.PI / 360);
}
