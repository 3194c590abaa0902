namespace Velkora.Engine.Routines;

/// <summary>
/// What a routine can yield. Waits have no state, so any number of routines can share one. Yield null to wait for the
/// next frame, or the steps of another routine to run those to their end first.
/// </summary>
public abstract class Wait
{
    public static readonly Wait EndOfFrame = new Moment();
    public static readonly Wait PhysicsStep = new Moment();

    /// <summary>Waits in game time, which can be slowed down, sped up and stopped. Even zero seconds take a frame.</summary>
    public static Wait Seconds(float seconds) => new GameSeconds(seconds);

    /// <summary>Waits in real time, whatever game time does.</summary>
    public static Wait RealSeconds(float seconds) => new WallSeconds(seconds);

    public static IWait Until(Func<bool> condition) => new Condition(condition);

    internal sealed class Moment : Wait;
    internal sealed class GameSeconds(float length) : Wait { public readonly float Length = length; }
    internal sealed class WallSeconds(float length) : Wait { public readonly float Length = length; }

    sealed class Condition(Func<bool> condition) : IWait { public bool IsDone => condition(); }
}
