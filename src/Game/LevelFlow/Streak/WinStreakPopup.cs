namespace Velkora.Game.LevelFlow;

/// <summary>
/// The win streak, as a bar of six steps with three rewards. It is a panel in the popups at the end of a level. After a win it rises and
/// pays out rewards; after a loss it shows what is at stake, then drops.
/// </summary>
public sealed partial class WinStreakPopup : Component
{
    public const string WinStreakKey = "Win Streak";

    const int TopStep = WinStreakRewardConfig.TopStep;

    /// <summary>The value of <see cref="PlayerStatus.RewardWinStreakClaim"/> at which levels start with a free booster.</summary>
    const int BoosterClaim = 3;

    /// <summary>How full the bar is at each step.</summary>
    public List<float> valueSlideStreak = [0, 0.155f, 0.338f, 0.493f, 0.662f, 0.831f, 1];

    /// <summary>Marks the rewards that are reached ("Reward2") or at stake ("Lost2").</summary>
    public required StateChangeManager rewardStreakStateChange;

    public required StreakBar slideStreak;
    public required Image flame;
    public required Label txtStreak;
    public required List<Label> txtRewards;

    /// <summary>Where the coins of each reward start flying.</summary>
    public required Transform[] rewardCoinTransforms;

    /// <summary>The counter that the coins fly to. Only needed after a win.</summary>
    public CoinInfo? coinInfo;

    static PlayerStatus Player => PlayerStatus.Instance;
    static int Step => StepAt(Player.WinStreak);
    static int StepBeforeWin => StepAt(Player.WinStreak - 1);

    /// <summary>
    /// Called at the last screw. Stores the highest reward that the streak has reached, and adds its coins to the journal.
    /// </summary>
    public static void JournalReward()
    {
        var (item, amount) = WinStreakRewardConfig.Instance.GetRewardByStreak(Step);
        if (item != ItemID.None) Player.RewardWinStreakClaim = ClaimAt(Step);
        if (item == ItemID.Coin) UserAssistant.AddPenddingReward(WinStreakKey, new(PrizeID.Coin, amount));
    }

    /// <summary>Shows the streak as it was before the level that was just won.</summary>
    public void ShowStreakWithWin() => Show(StepBeforeWin, Player.WinStreak - 1, $"Reward{ClaimAt(StepBeforeWin)}");

    /// <summary>Raises the bar by one step, and pays out what <see cref="JournalReward"/> has added to the journal.</summary>
    /// <param name="onComplete">Called once the coins have landed, but only if there were any.</param>
    public IEnumerator ShowWinStreak(Action? onComplete = null)
    {
        int step = Step;
        ShowStreakWithWin();
        yield return Wait.Seconds(0.2f);
        PlayAniSlideChangeStreak(StepBeforeWin, step, () =>
        {
            Flare(Player.WinStreak);
            Reward(step, onComplete);
        });
    }

    public void ShowStreakWithLose() => ShowAtStake(LostStreak.AtStake);

    /// <summary>Shows the streak for a moment, then drops it to zero.</summary>
    /// <param name="lost">The streak before the loss, if the loss has already ended it.</param>
    public IEnumerator ShowLostWinStreak(LostStreak? lost = null)
    {
        var streak = lost ?? LostStreak.AtStake;
        ShowAtStake(streak);
        yield return Wait.Seconds(0.7f);
        PlayAniSlideChangeStreak(StepAt(streak.Wins), 0);
        ShowNumber(0);
    }

    public void PlayAniSlideChangeStreak(int streakFrom, int streakTo, Action? onComplete = null)
    {
        Runtime.Tweens.Kill(slideStreak);
        slideStreak.Filled = FillAt(streakFrom);
        var slide = Runtime.Tweens.Value(FillAt(streakFrom), FillAt(streakTo), 0.3f, fill => slideStreak.Filled = fill, slideStreak);
        if (onComplete != null) slide.Then(onComplete);
    }

    static int StepAt(int streak) => Math.Clamp(streak, 0, TopStep);

    static int ClaimAt(int streak) => WinStreakRewardConfig.Instance.GetRewardByStreak(streak).Item switch
    {
        ItemID.None => 0,
        ItemID.Coin => WinStreakRewardConfig.Instance.GetIndexByStreak(streak) + 1,
        _ => BoosterClaim,
    };

    float FillAt(int step) => valueSlideStreak[Math.Clamp(step, 0, valueSlideStreak.Count - 1)];

    void ShowAtStake(LostStreak streak) =>
        Show(StepAt(streak.Wins), streak.Wins, streak.Claim == 0 ? "Reward0" : $"Lost{streak.Claim}");

    void Show(int step, int streak, string state)
    {
        Runtime.Tweens.Kill(slideStreak);
        slideStreak.Filled = FillAt(step);
        rewardStreakStateChange.ChangeState(state);
        ShowNumber(streak);
    }

    void ShowNumber(int streak)
    {
        flame.Picture = Art.Find(streak > 0 ? "flame" : "flame-out");
        txtStreak.ShowIfAny(streak > 0 ? $"{streak}" : null);
    }

    void Flare(int streak)
    {
        ShowNumber(streak);
        AudioAssistant.PlaySound("SmallPrizeAppear");
        flame.Transform.PunchScale(new(0.3f), 0.45f, vibrato: 7);
        Bursts.Play(Bursts.Stars, flame.Transform, scale: 2);
    }

    void Reward(int streak, Action? onComplete)
    {
        var config = WinStreakRewardConfig.Instance;
        var (item, amount) = config.GetRewardByStreak(streak);
        if (item == ItemID.None) return;
        int tier = config.GetIndexByStreak(streak);
        rewardStreakStateChange.ChangeState($"Reward{ClaimAt(streak)}");
        Bursts.Play(Bursts.Stars, rewardCoinTransforms[tier], scale: 2);
        if (item == ItemID.Coin) WinCoins.Fly(WinStreakKey, amount, rewardCoinTransforms[tier], coinInfo!, onComplete);
        else AudioAssistant.PlaySound("BonusBoosterCreation");
    }
}
