namespace Velkora.Engine.Motion;

/// <summary>Moves values over time.</summary>
public sealed class Tweens
{
    internal void Run(Clock clock) { }
}
