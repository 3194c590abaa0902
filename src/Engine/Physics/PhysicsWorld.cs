namespace Velkora.Engine.Physics;

/// <summary>Bodies, joints and questions about space.</summary>
public sealed class PhysicsWorld
{
    internal void Step(float seconds) { }
}
