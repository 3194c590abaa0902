namespace Velkora.Game.Board;

/// <summary>A plate on a face of its part, and the screws that hold it.</summary>
public sealed class PlateRecipe
{
    /// <summary>The index of the face. The ends of a part are -1 and -2; the faces around it count from 0.</summary>
    public int face;

    /// <summary>On a revolved part: the angle from its front to the centre of the plate, in degrees.</summary>
    public float angle;

    /// <summary>
    /// The corners, relative to the centre of the face. On a revolved part, y is the distance along its outline from the bottom. Two
    /// corners make a rectangle, from the bottom left to the top right. A single one is the centre of a round plate.
    /// </summary>
    public Vector2[] corners = [];

    /// <summary>The radius of the plate's corners, or of a round plate.</summary>
    public float rounding = PlateShape.Corner;

    /// <summary>The shell that the plate belongs to: 0 lies on the wood, 1 on the plates of shell 0, and so on.</summary>
    public int shell;

    public Tint tint;

    /// <summary>Whether the plate swings when it hangs on its last screw.</summary>
    public bool doesRotate;

    /// <summary>Whether the plate stays flat on a round part instead of bending with it. That leaves it free to swing.</summary>
    public bool isFlat;

    public Vector2[] screws = [];

    /// <summary>The colours of its screws.</summary>
    public MyColor[] colors = [];

    /// <summary>Returns the face that the plate lies on, or null when its part has no such face.</summary>
    public Face? FaceOn(Solid solid)
    {
        var middle = Polygon.Middle(Outline());
        var below = solid.Face(face, float.DegreesToRadians(angle), middle.Y);
        return isFlat && below != null ? new TangentFace(below, middle) : below;
    }

    public Vector2[] Outline() => corners switch
    {
        [var middle] => Polygon.Round(rounding, (int)(16 + 48 * rounding), middle),
        [var low, var high] => Polygon.Rectangle(high.X - low.X, high.Y - low.Y, (low + high) / 2),
        _ => corners,
    };
}
