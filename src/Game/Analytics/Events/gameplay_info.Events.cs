using static Velkora.Game.Analytics.WQAnalytic;
using static Velkora.Game.Analytics.WQAnalytic.DataBucketEventName;

namespace Velkora.Game.Analytics;

// The events about an attempt at a level.
partial class gameplay_info
{
    (string, object?)[] Attempt =>
        [("level", level), ("loop_by", level), ("play_type", play_type), ("play_index", retryCount + 1), ("lose_index", retryCount)];

    int ScrewsCleared => (max_dp - ScrewsLeft) ?? -1;

    /// <summary>Called when a level has been set up and an attempt begins.</summary>
    public void StartLevel()
    {
        var player = PlayerStatus.Instance;
        player.TotalPlay++;
        Reset(player);
        SendBucket(level_start, [.. Attempt, ("total_duration", total_duration), ("mode", mode), HardScore]);
    }

    public void OnWin() => End(GameResult.Win);
    public void OnLose() => End(GameResult.Lose);
    public void OnQuit() => End(GameResult.Quit);
    public void OnReplay() => End(GameResult.None);

    public void DataBucketWinGame() => SendEnd("win", cleared: max_dp, loseBy: "null");
    public void DataBucketLoseGame() => SendEnd("lose", ScrewsCleared, loseBy: "out_of_move");
    public void DataBucketQuitGame() => SendEnd("quit", ScrewsCleared, loseBy: "null");

    public void DataBucketExitGame(int exitIndex) =>
        SendBucket(level_exit, [.. Attempt, .. Play(ScrewsCleared), ("exit_index", exitIndex), HardScore]);

    public void DataBucketReopenGame(int total_duration_start) =>
        SendBucket(level_reopen, ("level", level), ("loop_by", level), ("play_index", retryCount + 1), ("lose_index", retryCount),
            ("total_duration_start", total_duration_start), ("mode", mode));

    internal void End(GameResult gameResult)
    {
        result = gameResult;
        SetBasicInfoProperties();
        SendEvent();
    }

    void SendEvent()
    {
        if (isDisableCollectData(EventName.g_gamePlayed_2)) return;
        SendClassic(EventName.g_gamePlayed_2,
            ("gameplay_info_1", ToInfo1()), ("gameplay_info_2", ToInfo2()), ("gameplay_info_3", ToInfo3()), ("gameplay_info_5", ToInfo5()));
        AnalyticsManager.LevelEnd(
            (int)result, retryCount, Skill, playDuration, 0, 0, useDrillCount, useBroomCount, useMagnetCount, buyMoveCount);
    }

    void SendEnd(string outcome, int cleared, string loseBy) =>
        SendBucket(level_end, [.. Attempt, .. Play(cleared), ("result", outcome), ("lose_by", loseBy), HardScore]);

    (string, object?)[] Play(int cleared) =>
    [
        ("play_duration", (long)(PlayedTime * 1000)), ("mode", mode),
        ("total_items", max_dp), ("cleared_items", cleared), ("action_seq", "0"),
    ];
}
