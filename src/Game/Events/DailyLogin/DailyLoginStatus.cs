using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>The days in a row on which the player came, up to a week. Days turn at midnight UTC, and are counted from 0.</summary>
public sealed class DailyLoginStatus() : StatusBase(unlockLevel: 5)
{
    public const int DayCount = 7;

    /// <summary>Under this name its prizes are paid.</summary>
    public const string Source = "DailyReward";

    const int NoDay = -1, LastDay = DayCount - 1;

    /// <summary>So many whole days after the last one the streak is broken.</summary>
    const int BreaksAfter = 2;

    /// <summary>The day that the streak has reached, and the last one whose prize is claimed.</summary>
    public int streakDayNum = NoDay, streakDayClaimed = NoDay;

    public bool rewardShowed, specialHourPrizeClaimed;
    public string lastClaimSpecialPrizeStr = "", lastStreakDayStr = StoredTime.Write(DateTimeUtils.DateUtils.Jan1St2023), unlockDayStr = "";
    public bool isOpen;

    public static DailyLoginStatus Instance => SecuredDataSave<DailyLoginStatus>.Instance;

    /// <summary>Raised by each day that is claimed.</summary>
    public Event onPrizeClaimed { get; } = new();

    public bool HasReward => streakDayClaimed < streakDayNum;

    /// <summary>Where the next look leads, and whether a prize waits there. A new day begins only with that look.</summary>
    public int DueDay => HasLastChance ? streakDayNum : DayToBegin ?? Math.Max(0, streakDayNum);
    public bool IsRewardDue => HasReward || DayToBegin != null;

    /// <summary>The streak broke while the player stayed at home. What waits can be claimed until home is entered anew.</summary>
    public bool HasLastChance => IsBroken && HasReward;

    /// <summary>Setting it begins that day now, with a new golden chest. The first day begins a new week.</summary>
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

    /// <summary>The golden chest of this day is taken.</summary>
    public bool SpecialHourPrizeClaimed
    {
        get => specialHourPrizeClaimed;
        set
        {
            (specialHourPrizeClaimed, lastClaimSpecialPrizeStr) = (value, value ? StoredTime.Write(AsynDateTime.LocalNow) : "");
            Save();
        }
    }

    /// <summary>When that was, by the player's own clock.</summary>
    public DateTime LastClaimSpecialPrizeDate => StoredTime.Read(lastClaimSpecialPrizeStr) ?? DateTime.MinValue;

    /// <summary>When this day of the streak began. A later day with a level moves it up to the night before that.</summary>
    public DateTime LastStreakDay
    {
        get => StoredTime.Read(lastStreakDayStr) ?? DateTime.MinValue;
        set => SetAndSave(ref lastStreakDayStr, StoredTime.Write(value));
    }

    /// <summary>Only the first one is kept.</summary>
    public DateTime UnlockDay
    {
        set
        {
            if (unlockDayStr == "") SetAndSave(ref unlockDayStr, StoredTime.Write(value));
        }
    }

    bool IsBroken => streakDayNum != NoDay && (AsynDateTime.GoogleNow - LastStreakDay).Days >= BreaksAfter;

    /// <summary>What a look would begin now: nothing on the same day, nor after a whole week whose last prize waits.</summary>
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

    /// <summary>How the golden chest stands at a moment of the player's own clock.</summary>
    public GoldenTime GoldenTimeAt(DateTime now) => GoldenTime.At(
        now, DailyLoginConfig.Instance.configManager.timeRanges, SpecialHourPrizeClaimed ? LastClaimSpecialPrizeDate : null);

    /// <summary>Days that weren't claimed wait, as long as the streak lasts.</summary>
    public PrizeState GetState(int day) =>
        day <= streakDayClaimed ? PrizeState.Claimed : day <= streakDayNum ? PrizeState.Unclaim : PrizeState.Locked;

    public void OnClaim() => StreakDayClaimed = streakDayNum;

    /// <summary>Moves the streak on, or begins it anew after a break. True when it has reached a further day.</summary>
    public bool CheckOnStreak()
    {
        if (!IsUnlocked) return false;
        (UnlockShowed, UnlockDay) = (true, AsynDateTime.GoogleNow);
        if (DayToBegin is not { } day) return false;
        bool wasBroken = IsBroken;
        StreakDayNum = day;
        return !wasBroken;
    }

    /// <summary>A day that was played without a look at home breaks no streak. The streak's next day still begins only there.</summary>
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
