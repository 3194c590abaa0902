namespace Velkora.Game.Events;

/// <summary>Shows the seven days of the login streak, below the golden chest and its clock.</summary>
public sealed partial class DailyLoginPopup : InstantiateSingletonPopup<DailyLoginPopup>
{
    /// <summary>The home screen icon that opened the popup.</summary>
    DailyRewardInfo? dailyRewardInfo;

    public required List<DailyItem> dailyItems;
    public required Button claimButton;
    public required LocalizedText txtClaimChangeL;

    public required RewardInfoPopup rewardInfoPopup;
    public required Label clockTimeTxt, topTimer;
    public required LocalizedText txtTopChangeL, txtSecondsChangeL;
    public required GroupText extraRewardInfoTxt;
    public required Animator clockAnimator;

    /// <summary>The glittering background, shown while the golden chest can be claimed.</summary>
    public required SceneObject goldenLook;

    static DailyLoginStatus Status => DailyLoginStatus.Instance;

    public void ShowPopup(DailyRewardInfo? dailyInfo)
    {
        FirebaseRemote.UpdateDailyLoginConfig();
        if (!Status.HasLastChance) Status.CheckOnStreak(); // a new day may have begun since the home screen opened
        dailyRewardInfo = dailyInfo;
        Status.onPrizeClaimed.AddOnce(OnClaimPrizeCallback);
        rewardInfoPopup.OnClaimSpecialRewards.AddOnce(OnClaimSpecialRewards);
        AsynDateTime.Instance.OnLocalTick.AddOnce(OnTickCallback);
        LoadDailyData();
        Show(overlay: true);
    }

    /// <param name="now">The player's local time.</param>
    public void OnTickCallback(DateTime now)
    {
        var chest = Status.GoldenChestAt(now);
        clockTimeTxt.Text = chest.Clock ?? ClockUtil.FormatHourTime(now.Hour, now.Minute);
        txtTopChangeL.Show(chest.Headline, "!");
        topTimer.ShowIfAny(chest.Timer);
        txtSecondsChangeL.Object.Active = chest.CountsSeconds;
        var texts = LocalizationManager.Instance;
        string unit = chest.CountsSeconds ? texts.GetLocalizedValue(txtSecondsChangeL.key) : "";
        extraRewardInfoTxt.SetText(texts.GetLocalizedValue(chest.BubbleText), chest.Timer, unit);
        rewardInfoPopup.SetClaimable(chest.IsClaimable);
        goldenLook.Active = chest.IsClaimable;
    }

    /// <summary>Updates the popup for the current day of the streak.</summary>
    public void LoadDailyData()
    {
        OnTickCallback(AsynDateTime.LocalNow);
        rewardInfoPopup.SetInfo(DailyLoginConfig.Instance.GetSpecialReward(), DailyLoginStatus.Source);
        clockAnimator.Speed = Status.SpecialHourPrizeClaimed ? 0 : 1;
        foreach (var (item, day) in dailyItems.Zip(DailyLoginConfig.Instance.GetRewards())) item.SetData(day);
        LabelButton();
    }

    /// <summary>Claims all waiting days, the latest first. If there are none, closes the popup.</summary>
    public void ClaimPrize()
    {
        if (!Status.HasReward)
        {
            if (!Runtime.Pointers.IsSecondClick) Hide(); // the first click of a double click has just claimed the prize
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
        OnClaimPrizeCallback(); // again, because the first call came before the claim was recorded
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

    /// <summary>Unsubscribes here too, because a scene change removes the popup without calling <see cref="Hide"/>.</summary>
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
