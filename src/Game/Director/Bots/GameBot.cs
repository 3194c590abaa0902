using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>For testing: lets <see cref="ScrewBot"/> play level after level, each until it is won.</summary>
public sealed class GameBot : InstantiateSingleton<GameBot>
{
    public bool isActive { get; private set; }

    public void ActiveBot()
    {
        isActive = true;
        if (SceneLoader.Instance!.IsGameScene) PlayLevel();
        else SceneLoader.Instance.LoadScene(SceneName.GameScene);
    }

    public void DeActiveBot()
    {
        isActive = false;
        ScrewBot.EndRun();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(Project.OnLevelLoaded, PlayLevel);
        Runtime.Scenes.Persistent.Add(Object);
    }

    void PlayLevel()
    {
        if (!isActive) return;
        var result = ScrewGameManager.Instance!.OnGameResult; // never unsubscribed, because the event goes away with its board
        result.Remove(OnGameResult);
        result.Add(OnGameResult);
        ScrewBot.Instance!.ActiveBot(winCount: 0, SegmentType.Normal);
    }

    void OnGameResult(ScrewGameManager board, bool isWon)
    {
        if (!isActive || IsDestroyed) return;
        if (isWon) Runtime.Log.Info($"Bot Win Level {++PlayerStatus.Instance.Level}");
        board.RestartLevel();
    }
}
