using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>Debug options for testers: set any score, rank and state on the weekly leaderboard.</summary>
public sealed class WeeklyOptions : IDebugOptions
{
    public int WeeklyLeaderboardScore, WeeklyLeaderboardRank;
    public EventState WeeklyLeaderboardState;

    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    public void AddTo(DebugOptions options) => options.Category("Weekly Leaderboard", "podium")
        .Field("Bot Log", () => WeeklyLeaderboardBot.VerboseLogEnabled, value => WeeklyLeaderboardBot.VerboseLogEnabled = value)
        .Field("Score", () => ref WeeklyLeaderboardScore)
        .Field("Rank", () => ref WeeklyLeaderboardRank)
        .Field("State", () => ref WeeklyLeaderboardState)
        .Button(ApplyWeeklyLeaderboardScore, "Apply Score")
        .Button(ApplyWeeklyLeaderboardRank, "Apply Rank")
        .Button(ApplyWeeklyLeaderboardState, "Apply State")
        .Button(LoadWeeklyLeaderboardDebugValues, "Load Current");

    public void LoadWeeklyLeaderboardDebugValues() =>
        (WeeklyLeaderboardScore, WeeklyLeaderboardRank, WeeklyLeaderboardState) = (Week.Score, Week.Rank, Week.state);

    public void ApplyWeeklyLeaderboardScore()
    {
        UnlockAndJoin();
        Week.Score = WeeklyLeaderboardScore;
        WeeklyLeaderboardRank = Week.Rank;
    }

    /// <summary>Gives the player one point more than the bot that currently has this rank.</summary>
    public void ApplyWeeklyLeaderboardRank()
    {
        UnlockAndJoin();
        var rival = Week.bots?.OrderByDescending(bot => bot.score).Take(Math.Max(1, WeeklyLeaderboardRank)).LastOrDefault();
        Week.Score = rival == null ? 0 : rival.score + 1;
        Week.UpdateRank(); // the bots may have scored since, even if the player's score is the same
        (WeeklyLeaderboardScore, WeeklyLeaderboardRank) = (Week.Score, Week.Rank);
    }

    public void ApplyWeeklyLeaderboardState()
    {
        Week.state = WeeklyLeaderboardState;
        Week.Save();
        Week.OnStateChanged();
    }

    static void UnlockAndJoin()
    {
        if (!Week.IsUnlocked()) PlayerStatus.Instance.Level = Week.unlockLevel;
        if (!Week.HasJoined) Week.JoinEvent();
    }
}
