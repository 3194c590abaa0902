namespace Velkora.Game.Events;

/// <summary>The seven days of the streak, below the golden chest and its clock.</summary>
public sealed partial class DailyLoginPopup : InstantiateSingletonPopup<DailyLoginPopup>
{
    /// <summary>The icon that opened it.</summary>
    DailyRewardInfo? dailyRewardInfo;

    public required List<DailyItem> dailyItems;
    public required Button claimButton;
    public required LocalizedText txtClaimChangeL;

    public required RewardInfoPopup rewardInfoPopup;
    public required Label clockTimeTxt, topTimer;
    public required LocalizedText txtTopChangeL, txtSecondsChangeL;
    public required GroupText extraRewardInfoTxt;
    public required Animator clockAnimator;

    /// <summary>What glitters while the golden chest may be taken.</summary>
    public required SceneObject goldenLook;

    static DailyLoginStatus Status => DailyLoginStatus.Instance;

    public void ShowPopup(DailyRewardInfo? dailyInfo)
    {
        FirebaseRemote.UpdateDailyLoginConfig();
        if (!Status.HasLastChance) Status.CheckOnStreak(); // a new day may have begun since home came
        dailyRewardInfo = dailyInfo;
        Status.onPrizeClaimed.AddOnce(OnClaimPrizeCallback);
        rewardInfoPopup.OnClaimSpecialRewards.AddOnce(OnClaimSpecialRewards);
        AsynDateTime.Instance.OnLocalTick.AddOnce(OnTickCallback);
        LoadDailyData();
        Show(overlay: true);
    }

    /// <param name="now">By the player's own clock.</param>
    public void OnTickCallback(DateTime now)
    {
        var time = Status.GoldenTimeAt(now);
        clockTimeTxt.Text = time.Clock ?? ClockUtil.FormatHourTime(now.Hour, now.Minute);
        txtTopChangeL.Show(time.Headline, "!");
        topTimer.ShowIfAny(time.Timer);
        txtSecondsChangeL.Object.Active = time.CountsSeconds;
        var texts = LocalizationManager.Instance;
        string unit = time.CountsSeconds ? texts.GetLocalizedValue(txtSecondsChangeL.key) : "";
        extraRewardInfoTxt.SetText(texts.GetLocalizedValue(time.Lead), time.Timer, unit);
        rewardInfoPopup.SetClaimable(time.IsClaimable);
        goldenLook.Active = time.IsClaimable;
    }

    /// <summary>Shows all as it stands on this day of the streak.</summary>
    public void LoadDailyData()
    {
        OnTickCallback(AsynDateTime.LocalNow);
        rewardInfoPopup.SetInfo(DailyLoginConfig.Instance.GetSpecialReward(), DailyLoginStatus.Source);
        clockAnimator.Speed = Status.SpecialHourPrizeClaimed ? 0 : 1;
        foreach (var (item, day) in dailyItems.Zip(DailyLoginConfig.Instance.GetRewards())) item.SetData(day);
        LabelButton();
    }

    /// <summary>Claims all days that wait, the latest first. Without any it closes the popup.</summary>
    public void ClaimPrize()
    {
        if (!Status.HasReward)
        {
            if (!Runtime.Pointers.IsSecondClick) Hide(); // the first half of a double click has claimed
            return;
        }
        if (dailyItems[Status.StreakDayNum].dailyData.prizeState != PrizeState.Unclaim) LoadDailyData(); // a new day has just begun
        DataPersistent.RunInTransaction(() =>
        {
            for (int day = Status.StreakDayNum; day > Status.StreakDayClaimed; day--) ClaimPrizeDay(day);
            Status.OnClaim();
        });
        LabelButton();
        Status.CheckOnStreak();
        OnClaimPrizeCallback(); // once more: it was called before the claim was booked
        if (Status.HasReward && isShowed) StartRoutine(ShowNextDay());
    }

    public void ClaimPrizeDay(int index) => dailyItems[index].OnClaimItem();

    public void OnClaimPrizeCallback()
    {
        if (dailyRewardInfo is { IsDestroyed: false } icon) icon.CheckClaimPrize();
    }

    public void OnClaimSpecialRewards() => Hide();

    public override void Hide()
    {
        base.Hide();
        UnregisterEvent();
        SlideHomeIn();
    }

    public void UnregisterEvent()
    {
        AsynDateTime.Existing?.OnLocalTick.Remove(OnTickCallback);
        SecuredDataSave<DailyLoginStatus>.Existing?.onPrizeClaimed.Remove(OnClaimPrizeCallback);
        rewardInfoPopup.OnClaimSpecialRewards.Remove(OnClaimSpecialRewards);
    }

    /// <summary>A change of scenes takes it away without a <see cref="Hide"/>.</summary>
    protected override void OnDisable()
    {
        UnregisterEvent();
        base.OnDisable();
    }

    void LabelButton()
    {
        if (Status.HasReward) txtClaimChangeL.Show("dailypopup_text_tabtoclaim", "!");
        else txtClaimChangeL.Show("dailypopup_text_tabtocontinue", "");
    }

    IEnumerator ShowNextDay()
    {
        yield return Wait.Seconds(1);
        LoadDailyData();
    }
}
