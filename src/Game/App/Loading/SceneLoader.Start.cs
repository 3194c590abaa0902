namespace Velkora.Game.App;

// The start of the game.
public sealed partial class SceneLoader
{
    /// <summary>
    /// The player has taken out a screw or used a booster, and neither won the level nor left it. A start that finds this takes the
    /// level as lost.
    /// </summary>
    public static bool IsLevelAtStake
    {
        get => Runtime.Current.Preferences.GetInt("IsPlaying") != 0;
        set
        {
            if (value != IsLevelAtStake) Runtime.Current.Preferences.Set("IsPlaying", value ? 1 : 0);
        }
    }

    /// <summary>Lives that are lost, and not yet taken. A start takes those that it finds.</summary>
    static int OwedLives
    {
        get => Runtime.Current.Preferences.GetInt("OwedLives");
        set => Runtime.Current.Preferences.Set("OwedLives", value);
    }

    /// <summary>Settles how the last run ended, and opens the first scene.</summary>
    public void Init()
    {
        var player = PlayerStatus.Instance;
        CheckReduceHeart(player);
        UserAssistant.Instance!.RememberStartLevel();
        LoadScene(ChooseFirstScene(player));
        CheckMaintain();
    }

    /// <summary>
    /// Who closed the game in the middle of a level has lost that level. Only the time tells whether lives are unlimited now, so
    /// the life is owed until that is known, if need be until a later start.
    /// </summary>
    public void CheckReduceHeart(PlayerStatus player)
    {
        if (IsLevelAtStake) DataPersistent.RunInTransaction(() => LoseAbandonedLevel(player));
        if (OwedLives > 0) AsynDateTime.RunWhenTimeIsKnown(_ => DataPersistent.RunInTransaction(DeductOwedLives));
    }

    static void LoseAbandonedLevel(PlayerStatus player)
    {
        IsLevelAtStake = false;
        OwedLives++;
        player.WinStreak = 0;
        player.LoseStreak++;
    }

    static void DeductOwedLives()
    {
        for (; OwedLives > 0; OwedLives--) UserAssistant.TakeQuitCost();
    }

    /// <summary>The next level, unless there is none, or no life for it.</summary>
    static SceneName ChooseFirstScene(PlayerStatus player)
    {
        bool hasLife = player.lifeInfo.isInfinite || player.lifeInfo.NumberWithRestored > OwedLives;
        return hasLife && player.Level <= LastLevel ? SceneName.GameScene : SceneName.MenuScene;
    }
}
