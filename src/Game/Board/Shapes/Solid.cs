namespace Velkora.Game.Board;

/// <summary>A wooden body with faces that plates can lie on.</summary>
public abstract class Solid
{
    /// <summary>The indices of the faces at the far and the near end. The faces around the body count from 0.</summary>
    public const int Cap = -1, Base = -2;

    /// <param name="place">The body's place in the toy, which the plates on its faces share.</param>
    public abstract ToyCore Core(Tint tint, Matrix4x4 place);

    /// <summary>Returns the face with this index, or null when there is none.</summary>
    /// <param name="angle">On a revolved body: the angle from the front to the plate's centre, in radians.</param>
    /// <param name="height">On a revolved body: the distance along the outline from the bottom to the plate's centre.</param>
    public abstract Face? Face(int number, float angle = 0, float height = 0);
}
