using Velkora.Game.Events;
using Velkora.Protocol;

namespace Velkora.Game.Home;

/// <summary>The weekly tab: its header, its board and the claim.</summary>
partial class MenuLeaderboard : IUpdate
{
    const float JumpSeconds = 0.15f, JumpOffset = 0.2f;

    public required WeeklyHeader weeklyHeader;

    public void LoadTopWeeklyScore()
    {
        weeklyHeader.Show(Week);
        if (!Week.IsUnlocked()) return;
        var list = playerWeeklyRankManager;
        list.ShowTime();
        Load(list, Connection.IsNetworkOpen, LoadWeek(list), "MenuLeaderboard LoadTopWeeklyScore");
    }

    /// <summary>The week is closed before its prize is shown, so that it is paid once, whatever becomes of the show.</summary>
    public void ClaimPrizeWeeklyLeaderboard()
    {
        if (!Week.IsOver || Week.IsClaimed) return;
        var prizes = Week.Claim();
        if (prizes.Length == 0 || SpawnerManager.Instance!.IsSpawning) BeginNextWeek();
        else SpawnerManager.Instance.GetSpawnerInstance<PrizeSpawner>().SpawnPrizes(prizes, BeginNextWeek);

        void BeginNextWeek()
        {
            if (prizes.Length > 0) UserAssistant.ApplyPenddingRewards(WeeklyLeaderboardStatus.PrizeSource);
            Week.RejoinEvent();
            LoadTopWeeklyScore();
        }
    }

    /// <summary>A tester's space bar closes the week, without its prize.</summary>
    public void Update()
    {
        if (!isOpen || !DebugOptions.WentDown(Key.Space)) return;
        Week.UpdateRank();
        Week.state = EventStatus.EventState.Claimed;
        LoadTopWeeklyScore();
    }

    /// <summary>A week has begun or ended before the player's eyes. The steps between two weeks aren't shown.</summary>
    void OnWeekChanged()
    {
        if (playerTabs.SelectingIndex == WeeklyTab && Week.IsStarted && !Week.IsClaimed) ReloadCurrentTab();
    }

    /// <summary>The board is the game's own: the reply only tells that the backend is there.</summary>
    IEnumerator LoadWeek(WeeklyRankItemManager list)
    {
        var asked = new AwaitedReply(new ReadTopWeeklyScoreReq(0), Connection.MaxRequestTime);
        yield return asked;
        if (asked.Reply.State != ResponeState.SUCCESS)
        {
            list.ShowFailure();
            if (isOpen) Connection.ShowErrorText(asked.Reply.State);
            yield break;
        }
        list.SetData(Week.GetRankList());
        yield return Wait.RealSeconds(list.ItemShowDuration);
        if (!list.Object.IsLive) yield break;
        if (Week.IsOver) list.scroller!.JumpTo(Week.Rank - 1, JumpSeconds, JumpOffset).Ease(Ease.Linear);
        CheckTabLoad(MenuTab.Player, WeeklyTab);
    }
}
