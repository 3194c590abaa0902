namespace Velkora.Game.Ui;

/// <summary>Rotates its object about its own axes.</summary>
public sealed class Rotator : Component, IUpdate
{
    /// <summary>Multiplied by <see cref="direction"/>, gives the degrees per second about each axis.</summary>
    public float speed;
    public Vector3 direction;

    public void Update()
    {
        var turn = direction * float.DegreesToRadians(speed * Runtime.Clock.Delta);
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z));
    }
}
