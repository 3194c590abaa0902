using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>The player's login streak, which runs for up to a week. Its days are numbered from 0 and change at midnight UTC.</summary>
public sealed class DailyLoginStatus() : StatusBase(unlockLevel: 5)
{
    public const int DayCount = 7;

    /// <summary>The name under which its prizes are paid out.</summary>
    public const string Source = "DailyReward";

    const int NoDay = -1, LastDay = DayCount - 1;

    /// <summary>The streak is broken once this many full days have passed since <see cref="LastStreakDay"/>.</summary>
    const int BreakAfterDays = 2;

    /// <summary>The day that the streak has reached, and the last day whose prize was claimed.</summary>
    public int streakDayNum = NoDay, streakDayClaimed = NoDay;

    public bool rewardShowed, specialHourPrizeClaimed;
    public string lastClaimSpecialPrizeStr = "", lastStreakDayStr = StoredTime.Write(DateTimeUtils.DateUtils.Jan1St2023), unlockDayStr = "";
    public bool isOpen;

    public static DailyLoginStatus Instance => SecuredDataSave<DailyLoginStatus>.Instance;

    /// <summary>Raised for each day that is claimed.</summary>
    public Event onPrizeClaimed { get; } = new();

    public bool HasReward => streakDayClaimed < streakDayNum;

    /// <summary>The day the player will see the next time the streak is checked. A new day only begins with that check.</summary>
    public int DueDay => HasLastChance ? streakDayNum : DayToBegin ?? Math.Max(0, streakDayNum);
    public bool IsRewardDue => HasReward || DayToBegin != null;

    /// <summary>Whether the streak broke while the home screen was open. Prizes stay claimable until the player next enters it.</summary>
    public bool HasLastChance => IsBroken && HasReward;

    /// <summary>The day the streak has reached. Setting it begins that day now, with a new golden chest. Day 0 starts a new week.</summary>
    public int StreakDayNum
    {
        get => streakDayNum;
        set
        {
            streakDayNum = value % DayCount;
            if (streakDayNum == 0) streakDayClaimed = NoDay;
            rewardShowed = SpecialHourPrizeClaimed = false;
            LastStreakDay = AsynDateTime.GoogleNow;
        }
    }

    public int StreakDayClaimed { get => streakDayClaimed; set => SetAndSave(ref streakDayClaimed, value); }

    /// <summary>Whether the current day's golden chest has been claimed.</summary>
    public bool SpecialHourPrizeClaimed
    {
        get => specialHourPrizeClaimed;
        set
        {
            (specialHourPrizeClaimed, lastClaimSpecialPrizeStr) = (value, value ? StoredTime.Write(AsynDateTime.LocalNow) : "");
            Save();
        }
    }

    /// <summary>When the golden chest was claimed, in the player's local time.</summary>
    public DateTime LastClaimSpecialPrizeDate => StoredTime.Read(lastClaimSpecialPrizeStr) ?? DateTime.MinValue;

    /// <summary>When the current day of the streak began. Playing a level on a later day moves this to the end of the day before.</summary>
    public DateTime LastStreakDay
    {
        get => StoredTime.Read(lastStreakDayStr) ?? DateTime.MinValue;
        set => SetAndSave(ref lastStreakDayStr, StoredTime.Write(value));
    }

    /// <summary>The day on which the daily login was unlocked. Only the first value is kept.</summary>
    public DateTime UnlockDay
    {
        set
        {
            if (unlockDayStr == "") SetAndSave(ref unlockDayStr, StoredTime.Write(value));
        }
    }

    bool IsBroken => streakDayNum != NoDay && (AsynDateTime.GoogleNow - LastStreakDay).Days >= BreakAfterDays;

    /// <summary>The day that a check of the streak would begin. Null on the same day, or if a full week's last prize is waiting.</summary>
    int? DayToBegin
    {
        get
        {
            if (!IsUnlocked) return null;
            if (streakDayNum == NoDay || IsBroken) return 0;
            bool isSameDay = AsynDateTime.GoogleNow.DayOfYear == LastStreakDay.DayOfYear;
            bool waitsForLastClaim = streakDayNum >= LastDay && streakDayClaimed != LastDay;
            return isSameDay || waitsForLastClaim ? null : (streakDayNum + 1) % DayCount;
        }
    }

    /// <summary>Returns the state of the golden chest at a moment in the player's local time.</summary>
    public GoldenChestState GoldenChestAt(DateTime now) => GoldenChestState.At(
        now, DailyLoginConfig.Instance.configManager.timeRanges, SpecialHourPrizeClaimed ? LastClaimSpecialPrizeDate : null);

    /// <summary>Returns the state of a day's prize. Unclaimed prizes wait for as long as the streak lasts.</summary>
    public PrizeState GetState(int day) =>
        day <= streakDayClaimed ? PrizeState.Claimed : day <= streakDayNum ? PrizeState.Unclaim : PrizeState.Locked;

    public void OnClaim() => StreakDayClaimed = streakDayNum;

    /// <summary>Moves the streak on to a new day, or restarts it after a break. Returns true only if it has moved on.</summary>
    public bool CheckOnStreak()
    {
        if (!IsUnlocked) return false;
        (UnlockShowed, UnlockDay) = (true, AsynDateTime.GoogleNow);
        if (DayToBegin is not { } day) return false;
        bool wasBroken = IsBroken;
        StreakDayNum = day;
        return !wasBroken;
    }

    /// <summary>Keeps the streak alive if the player plays without visiting the home screen, where its next day still begins.</summary>
    public void KeepStreakAlive()
    {
        var lastNight = AsynDateTime.GoogleNow.Date.AddSeconds(-1);
        if (streakDayNum != NoDay && !IsBroken && LastStreakDay < lastNight) LastStreakDay = lastNight;
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) => PushSection("DailyLoginStatus PushServer", save =>
        save.DailyLoginData.UpdateData(streakDayNum, streakDayClaimed, specialHourPrizeClaimed ? 1 : 0, LastStreakDay));

    public override void ReadServer(Action? OnReadDone = null) => ReadSection("DailyLoginStatus ReadServer", save =>
    {
        var section = save.DailyLoginData;
        LastStreakDay = DateTimeUtils.ParseElapsedTime(section.LastStreakDay, TimeType.Day);
        streakDayNum = Math.Clamp(section.StreakDayNum, NoDay, LastDay);
        streakDayClaimed = Math.Clamp(section.StreakDayClaim, NoDay, LastDay);
        specialHourPrizeClaimed = section.SpecialPrizeClaim == 1;
        UnlockShowed = ServerDataSave.ServerLevel >= unlockLevel;
        Save();
    });

    protected override void OnFirebaseFetchSuccess() => unlockLevel = FirebaseRemote.GetDailyRewardUnlockLevel();
}
