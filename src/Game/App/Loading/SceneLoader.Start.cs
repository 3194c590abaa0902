namespace Velkora.Game.App;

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

    /// <summary>
    /// Who closed the game in the middle of a level has lost that level. Only the time tells whether lives are unlimited now, so
    /// the game settles it as soon as that is known, or else at the next start.
    /// </summary>
    void CheckReduceHeart()
    {
        if (IsLifeOwed) AsynDateTime.WhenKnown(_ => LoseLeftLevel());
    }

    void LoseLeftLevel()
    {
        Runtime.Preferences.Set("IsPlaying", 0);
        UserAssistant.OnPlayerQuitWhenPlaying();
        var player = PlayerStatus.Instance;
        player.WinStreak = 0;
        player.LoseStreak++;
    }

    static bool IsLifeOwed => Runtime.Current.Preferences.GetInt("IsPlaying") != 0;

    /// <summary>The next level, unless there is none, or no life for it.</summary>
    static SceneName ChooseFirstScene()
    {
        var player = PlayerStatus.Instance;
        int lives = player.lifeInfo.Number - (IsLifeOwed ? 1 : 0);
        return lives > 0 && player.Level <= LastLevel ? SceneName.GameScene : SceneName.MenuScene;
    }
}
