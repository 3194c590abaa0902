namespace Velkora.Game.App.Loading;

// The start of the game.
public sealed partial class SceneLoader
{
    /// <summary>Where the game begins, and where every way home leads, until there is a home screen.</summary>
    static SceneName Home => Runtime.Current.Scenes.Knows($"{SceneName.MenuScene}") ? SceneName.MenuScene : SceneName.GameScene;

    /// <summary>Settles how the last run ended, and opens the first scene.</summary>
    public void Init()
    {
        CheckReduceHeart();
        LoadScene(ChooseFirstScene());
    }

    /// <summary>Who closed the game in the middle of a level has left that level.</summary>
    void CheckReduceHeart()
    {
        if (Runtime.Preferences.GetInt("IsPlaying") == 0) return;
        Runtime.Preferences.Set("IsPlaying", 0);
        UserAssistant.OnPlayerQuitWhenPlaying();
        var player = PlayerStatus.Instance;
        player.WinStreak = 0;
        player.LoseStreak++;
    }

    /// <summary>The next level, unless there is none, or no life for it.</summary>
    static SceneName ChooseFirstScene()
    {
        var player = PlayerStatus.Instance;
        return player.lifeInfo.Number > 0 && player.Level <= LevelFileManager.Instance.maxLevel ? SceneName.GameScene : SceneName.MenuScene;
    }
}
