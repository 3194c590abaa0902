namespace Velkora.Game.Board;

/// <summary>Makes a button restart the level, which costs nothing.</summary>
public sealed class RestartLevelUI : Component
{
    public required Button restartButton { get; init; }

    protected override void OnStart() => Listen(restartButton.Clicked, ScrewGameManager.Instance!.RestartLevel);
}
