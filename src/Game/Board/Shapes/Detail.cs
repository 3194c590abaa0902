namespace Velkora.Game.Board.Shapes;

/// <summary>A single plate on top of the others: a door, a window, an eye.</summary>
public sealed class Detail
{
    /// <summary>The side that it lies on.</summary>
    public int Face;

    /// <summary>On a turned part: the degrees from its front.</summary>
    public float Angle;

    /// <summary>Around the middle of the face; on a turned part its y is the way along the outline.</summary>
    public Vector2[] Corners = [];

    public Tint Tint;
    public int Shell = 1;
    public float Corner = PlateShape.Corner;

    /// <summary>How many screws hold it. Below 0 its size tells.</summary>
    public int Screws = -1;

    /// <summary>Where they sit. When empty, its shape tells.</summary>
    public Vector2[] Spots = [];

    /// <summary>The colour of its screws, where it must be a certain one.</summary>
    public MyColor? Color;
}
