namespace Velkora.Game.Board;

/// <summary>A body of wood with faces that plates lie on.</summary>
public abstract class Solid
{
    /// <summary>The faces at its far and its near end. Those around it count from 0.</summary>
    public const int Cap = -1, Base = -2;

    /// <param name="place">Where it lies in the toy, as do the plates on its faces.</param>
    public abstract ToyCore Core(Tint tint, Matrix4x4 place);

    /// <summary>The face with this number; null when there is none.</summary>
    /// <param name="angle">On a turned body: the direction of the plate's middle, in radians from the front.</param>
    /// <param name="height">On a turned body: where the plate's middle is on the way up along the outline.</param>
    public abstract Face? Face(int number, float angle = 0, float height = 0);
}
