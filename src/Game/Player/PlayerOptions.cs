namespace Velkora.Game.Player;

/// <summary>Debug options that change what the player has, or reset the player.</summary>
public sealed class PlayerOptions : IDebugOptions
{
    static readonly ItemID[] boosters = [ItemID.BroomBooster, ItemID.DrillBooster, ItemID.MagnetBooster, ItemID.HammerBooster];

    public int WinStreak;

    public SegmentType UserSegment
    {
        get;
        set
        {
            field = value;
            Log.Error($"Set usersegment: {value}");
        }
    }

    static PlayerStatus Player => PlayerStatus.Instance;
    static Log Log => Runtime.Current.Log;

    public void AddTo(DebugOptions options)
    {
        options.Category("Segment", "hard")
            .Field(nameof(UserSegment), () => UserSegment, value => UserSegment = value)
            .Button(SetUserSegment)
            .Button(ShowUserSegment);
        options.Category("Streak", "flame").Field(nameof(WinStreak), () => ref WinStreak).Button(SetWinStreak);
        options.Category("Booster", "hammer").Button(AddBooster);
        options.Category("Powerup", "broom").Button(ClearPowerup);
        options.Category("Live", "heart").Button(AddLives).Button(ClearLives).Button(UnlimitLives);
        options.Category("Coin", "coin").Button(AddCoin).Button(ClearCoin);
        options.Category("Data", "safe").Button(ClearData);
        options.Category("General", "sound").Button(Mute);
    }

    public void SetUserSegment() => Player.DifficultySegment = UserSegment;
    public void ShowUserSegment() => Log.Info($"Segment: {Player.DifficultySegment}");
    public void SetWinStreak() => Player.WinStreak = WinStreak;
    public void AddBooster() => SetBoosters(1000);
    public void ClearPowerup() => SetBoosters(0);
    public void UnlimitLives() => Player.lifeInfo.AddInfiniteTime(1000);
    public void AddLives() => Player.lifeInfo.SetFullLive();
    public void AddCoin() => Player.EarnCoin("", 10000, "cheat");
    public void ClearCoin() => Player.SetCoin("", 0);
    public void Mute() => (SettingOptions.Instance.SoundOn, SettingOptions.Instance.MusicOn) = (false, false);

    public void ClearLives()
    {
        Player.lifeInfo.ClearInfiniteTime();
        Player.lifeInfo.Number = 0;
    }

    /// <summary>
    /// Resets the player and the cloud save. If the backend can't be reached, it isn't told, and later restores the progress.
    /// </summary>
    public void ClearData()
    {
        ServerDataSave.ServerLevel = -1;
        UserAssistant.ClearAll();
        UserAssistant.Instance!.PushDataToServer();
        SignInManager.Instance!.UpdatePlayerStatus();
        FlagManager.Instance!.GetMyCountryFlag();
        SignInManager.Instance.LoginInGame();
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        LifetimeTrackManager.Clear();
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.English);
    }

    static void SetBoosters(int count)
    {
        foreach (var booster in boosters) BoosterStatus.Instance[booster] = count;
        Project.OnBoosterButtonNeedRefresh.SafeInvoke();
    }
}
