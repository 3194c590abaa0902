namespace Velkora.Game.Ui.Parts;

/// <summary>Moves something for as long as it can be seen.</summary>
public sealed class Endless(Func<Tween> motion) : Component
{
    Tween? running;

    protected override void OnEnable() => running = motion().InRealTime();
    protected override void OnDisable() => running?.Kill();
}
