namespace Velkora.Game.Events;

/// <summary>
/// A simulated opponent on the weekly leaderboard. Its score follows the clock, as if it had played the same number of levels on
/// each past day of the week, and was playing three sessions today.
/// </summary>
public sealed class WeeklyLeaderboardBot
{
    const string LogPrefKey = "weekly_bot_log";
    const int Segments = 3, HoursBetweenSegments = 7, MinutesPerLevel = 9;

    /// <summary>Saved, but not used for anything.</summary>
    public float iq = -1, fixIq;
    public int playSpeed;

    /// <summary>The bot's score, which never goes down.</summary>
    public int score;
    public int dailyLevelTarget;

    /// <summary>The hour, in UTC, at which the bot's first session starts each day.</summary>
    public int segmentStartOffsetHour;

    public string name = "", id = "", clanName = "";
    public int avatar, clanIcon, clanId;
    public string countryId = "";

    /// <summary>The level in the profile that the bot was made from.</summary>
    public int level;

    public static bool VerboseLogEnabled
    {
        get => Runtime.Current.Preferences.GetInt(LogPrefKey) == 1;
        set => Runtime.Current.Preferences.Set(LogPrefKey, value ? 1 : 0);
    }

    [field: NotStored] public bool isPlaying { get; private set; }

    /// <summary>Returns the number of levels in each of a day's sessions.</summary>
    public static int[] BuildSegmentTargets(int dailyTarget) => [.. Enumerable.Repeat(SegmentTarget(dailyTarget), Segments)];

    public static DateTime GetWeekStart(DateTime now) => now.Date.AddDays(-(((int)now.DayOfWeek + 6) % 7));

    public void Init()
    {
        if (dailyLevelTarget < 1) dailyLevelTarget = Runtime.Current.Random.Range(2, 15);
        segmentStartOffsetHour = Math.Max(0, segmentStartOffsetHour);
    }

    public void SetIQ(float botIQ) => iq = botIQ;

    public void ConfigureDailyPlan(int targetLevelPerDay, int segmentOffsetHour) =>
        (dailyLevelTarget, segmentStartOffsetHour) = (Math.Max(1, targetLevelPerDay), Math.Max(0, segmentOffsetHour));

    public void StartPlaying()
    {
        isPlaying = true;
        LogVerbose($"StartPlaying dailyTarget={dailyLevelTarget}, offsetHour={segmentStartOffsetHour}, score={score}");
        SyncScoreByTime(AsynDateTime.GoogleNow);
        AsynDateTime.Instance.OnTick.AddOnce(OnTimeTick);
    }

    public void StopPlaying()
    {
        SyncScoreByTime(AsynDateTime.GoogleNow);
        LogVerbose($"StopPlaying score={score}");
        isPlaying = false;
        AsynDateTime.Existing?.OnTick.Remove(OnTimeTick);
    }

    public void OnDonePlaying()
    {
        SyncScoreByTime(AsynDateTime.GoogleNow);
        LogVerbose($"OnDonePlaying score={score}");
    }

    public void OnTimeTick(DateTime now)
    {
        if (isPlaying) SyncScoreByTime(now);
    }

    public void SyncScoreByTime(DateTime now)
    {
        int rise = CalculateExpectedScore(now) - score;
        if (rise <= 0) return;
        score += rise;
        LogVerbose($"Score +{rise} => {score} at {now:yyyy-MM-dd HH:mm:ss}");
    }

    public int CalculateExpectedScore(DateTime now)
    {
        if (dailyLevelTarget < 1) return score;
        int atMidnight = dailyLevelTarget / 4;
        int daysDone = (now.Date - GetWeekStart(now)).Days;
        int expected = atMidnight + daysDone * (dailyLevelTarget + atMidnight);
        for (int segment = 0; segment < Segments; segment++)
        {
            var start = now.Date.AddHours(segmentStartOffsetHour + HoursBetweenSegments * segment);
            expected += Math.Clamp((int)(now - start).TotalMinutes / MinutesPerLevel, 0, SegmentTarget(dailyLevelTarget));
        }
        return expected;
    }

    public void LogVerbose(string message)
    {
        if (VerboseLogEnabled) WQLogger.Log($"[WeeklyLeaderboardBot] {(name == "" ? PlainName.Unnamed : name)} - {message}");
    }

    static int SegmentTarget(int dailyTarget) => Math.Max(1, dailyTarget / Segments);
}
