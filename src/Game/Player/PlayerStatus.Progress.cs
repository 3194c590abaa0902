namespace Velkora.Game.Player;

// How far the player has got, and what the game has shown them so far.
partial class PlayerStatus
{
    [Stored] int level = 1, combo;
    [Stored] string firstPlayStr = "";

    /// <summary>The level number of a player who has won every level.</summary>
    public static int HighestLevel => LastLevel + 1;

    /// <summary>The number of the next level to play. Once every level is won, it is one above the last.</summary>
    public int Level
    {
        get => Math.Max(1, level);
        set => Set(ref level, Math.Clamp(value, 1, HighestLevel), report: PropertyConst.current_level);
    }

    /// <summary>How many times the player has started a level.</summary>
    [field: Stored] public int TotalPlay { get; set => Set(ref field, value); }

    [field: Stored] public string LastPlayedLevelName { get; set => Set(ref field, value); } = "";

    [field: Stored]
    public SegmentType DifficultySegment
    {
        get => field == SegmentType.None ? SegmentType.Normal : field;
        set => Set(ref field, value);
    }

    /// <summary>The number of levels won at the first attempt.</summary>
    [field: Stored] public int FirstTryWin { get; set => Set(ref field, value); }

    [field: Stored] public int TimeCompletedLevel { get; set => Set(ref field, value); }
    [field: Stored] public int Cp { get; set => Set(ref field, value); }

    /// <summary>The player's cups in the royal league.</summary>
    [field: Stored] public int Cup { get; set => Set(ref field, value); }

    public int Combo
    {
        get => User.Instance.userData.combo;
        set
        {
            User.Instance.userData.combo = value;
            Set(ref combo, value);
        }
    }

    /// <summary>The number of levels won since the last loss.</summary>
    [field: Stored]
    public int WinStreak
    {
        get;
        set
        {
            if (value == 0) RewardWinStreakClaim = 0;
            MoveLeagueStreak(from: field, to: value);
            Set(ref field, value);
        }
    }

    [field: Stored] public int LoseStreak { get; set => Set(ref field, value); }

    /// <summary>The highest reward that the current win streak has reached, counted from 1. 0 means none.</summary>
    [field: Stored] public int RewardWinStreakClaim { get; set => Set(ref field, value); }

    [field: Stored] public bool IsWinningLevel { get; set; }
    [field: Stored] public bool IsLosingLevel { get; set; }

    /// <summary>The events that the player has ever joined.</summary>
    [field: Stored] public List<string> EventFirstJoin { get; set => Set(ref field, value); } = [];

    /// <summary>The events that the player is taking part in now.</summary>
    [field: Stored]
    public List<string> EventStatus
    {
        get;
        private set
        {
            FirebaseManager.SetUserProperties(PropertyConst.current_event, string.Join(',', value));
            Set(ref field, value);
        }
    } = [];

    /// <summary>When the player started their first level.</summary>
    public DateTime FirstPlay
    {
        get => DateTimeUtils.ParseFormat(firstPlayStr);
        set => firstPlayStr = value.ToStringFormat();
    }

    [field: Stored] public bool FirstPlaySet { get; set => Set(ref field, value); }
    [field: Stored] public bool FirstUseDrill { get; set => Set(ref field, value); }
    [field: Stored] public bool FirstUseBroom { get; set => Set(ref field, value); }
    [field: Stored] public bool FirstUseMagnet { get; set => Set(ref field, value); }
    [field: Stored] public bool FirstUseHammer { get; set => Set(ref field, value); }
    [field: Stored] public bool FirstUnlockBox { get; set => Set(ref field, value); }
    [field: Stored] public bool ShowTutPiggyBank { get; set => Set(ref field, value); }
    [field: Stored] public bool ShowedTutTransparent { get; set => Set(ref field, value); }
    [field: Stored] public bool ShowedFeedback { get; set => Set(ref field, value); }

    /// <summary>
    /// How many times the player was warned that free spots are running out. <see cref="WarningShowed"/> counts the warnings at the last
    /// spot.
    /// </summary>
    [field: Stored] public int EarlyWarningShowed { get; set => Set(ref field, value); }

    [field: Stored] public int WarningShowed { get; set => Set(ref field, value); }

    /// <summary>How many times the player was told that a booster would help.</summary>
    [field: Stored] public int BoosterShowed { get; set => Set(ref field, value); }

    public bool ShowedTutEarlyWarning => EarlyWarningShowed > 0;
    public bool ShowedTutWarning => WarningShowed > 2;
    public bool ShowedTutBooster => BoosterShowed > 2;

    [field: NotStored] public bool WelcomeBackClaimed { get; set; }

    /// <summary>For testing: sets any level, even one that doesn't exist.</summary>
    public void SetLevel(int level) => Set(ref this.level, level);

    public void AddNewEventFirstJoin(string newEvent)
    {
        if (!EventFirstJoin.Contains(newEvent)) EventFirstJoin.Add(newEvent);
    }

    public void AddNewEventStatus(string newEvent)
    {
        if (!EventStatus.Contains(newEvent)) EventStatus = [.. EventStatus, newEvent];
    }

    public void RemoveEventStatus(string oldEvent)
    {
        if (EventStatus.Contains(oldEvent)) EventStatus = [.. EventStatus.Where(each => each != oldEvent)];
    }
}
