namespace Velkora.Engine.Ui;

/// <summary>Distances on the four sides of a rectangle.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all) : this(all, all, all, all) { }
    public Edges(float horizontal, float vertical) : this(horizontal, vertical, horizontal, vertical) { }

    /// <summary>Returns the sum of the two distances along one axis (0: x, 1: y).</summary>
    internal float Along(int axis) => axis == 0 ? Left + Right : Top + Bottom;
    internal float Before(int axis) => axis == 0 ? Left : Top;
}
