namespace Velkora.Game.Board;

/// <summary>A plate on a face of its part, and the screws that hold it.</summary>
public sealed class PlateRecipe
{
    /// <summary>-1 and -2 are the ends of a part; those around it count from 0.</summary>
    public int face;

    /// <summary>On a turned part: the degrees from its front to the plate's middle.</summary>
    public float angle;

    /// <summary>
    /// Drawn around the middle of the face; on a turned part y is the way up along its outline. Two corners make a
    /// rectangle, from the lower left to the upper right. One is the middle of a round plate.
    /// </summary>
    public Vector2[] corners = [];

    /// <summary>The radius of its corners, or of a round plate.</summary>
    public float rounding = PlateShape.Corner;

    /// <summary>0 lies on the wood, 1 on the plates there, and so on.</summary>
    public int shell;

    public Tint tint;

    /// <summary>On its last screw it swings.</summary>
    public bool doesRotate;

    /// <summary>It doesn't bend with a round part, and so is free to swing there.</summary>
    public bool isFlat;

    public Vector2[] screws = [];

    /// <summary>The colours of its screws.</summary>
    public MyColor[] colors = [];

    /// <summary>What it lies on; null when its part has no such face.</summary>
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
