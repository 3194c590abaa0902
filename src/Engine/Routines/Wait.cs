namespace Velkora.Engine.Routines;

/// <summary>
/// What a routine may yield. A wait holds no state of its own, so any number of routines can share one.
/// Yield null to wait for the next frame, or another routine's steps to run them to their end first.
/// </summary>
public abstract class Wait
{
    public static readonly Wait EndOfFrame = new Moment();
    public static readonly Wait PhysicsStep = new Moment();

    /// <summary>Seconds of game time, which can be slowed, sped up and stopped. Zero seconds still cost a frame.</summary>
    public static Wait Seconds(float seconds) => new GameSeconds(seconds);

    /// <summary>Seconds on the wall, whatever the game's own time does.</summary>
    public static Wait RealSeconds(float seconds) => new WallSeconds(seconds);

    public static IWait Until(Func<bool> condition) => new Condition(condition);

    internal sealed class Moment : Wait;
    internal sealed class GameSeconds(float length) : Wait { public readonly float Length = length; }
    internal sealed class WallSeconds(float length) : Wait { public readonly float Length = length; }

    sealed class Condition(Func<bool> condition) : IWait { public bool IsDone => condition(); }
}
