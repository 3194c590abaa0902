namespace Velkora.Game.App;

public sealed partial class SceneLoader
{
    /// <summary>
    /// Whether the player has removed a screw or used a booster in a level, and has neither won nor left it since. If this is
    /// still true when the game starts, the level counts as lost.
    /// </summary>
    public static bool IsLevelAtStake
    {
        get => Runtime.Current.Preferences.GetInt("IsPlaying") != 0;
        set
        {
            if (value != IsLevelAtStake) Runtime.Current.Preferences.Set("IsPlaying", value ? 1 : 0);
        }
    }

    /// <summary>
    /// The number of lives that the player has lost, but that haven't been deducted yet. Any that are left over are deducted at
    /// the next start.
    /// </summary>
    static int OwedLives
    {
        get => Runtime.Current.Preferences.GetInt("OwedLives");
        set => Runtime.Current.Preferences.Set("OwedLives", value);
    }

    /// <summary>Deals with a level that was abandoned in the last run, then opens the first scene.</summary>
    public void Init()
    {
        var player = PlayerStatus.Instance;
        CheckReduceHeart(player);
        UserAssistant.Instance!.RememberStartLevel();
        LoadScene(ChooseFirstScene(player));
        CheckMaintain();
    }

    /// <summary>
    /// Counts a level as lost if the game was closed in the middle of it. Whether lives are currently unlimited depends on the
    /// trusted time, so the life is only deducted once that is known, which may take until a later start.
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

    /// <summary>Returns the game scene, or the menu scene if there is no next level or no life left to play it.</summary>
    static SceneName ChooseFirstScene(PlayerStatus player)
    {
        bool hasLife = player.lifeInfo.isInfinite || player.lifeInfo.NumberWithRestored > OwedLives;
        return hasLife && player.Level <= LastLevel ? SceneName.GameScene : SceneName.MenuScene;
    }
}
