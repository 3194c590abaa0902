namespace Velkora.Game.Ui;

/// <summary>Turns its object about its own axes.</summary>
public sealed class Rotator : Component, IUpdate
{
    /// <summary>Both together give the degrees a second about each axis.</summary>
    public float speed;
    public Vector3 direction;

    public void Update()
    {
        var turn = direction * float.DegreesToRadians(speed * Runtime.Clock.Delta);
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z));
    }
}
