using Velkora.Game.Events;
using Velkora.Protocol;

namespace Velkora.Game.Home;

// The weekly tab: its header, its ranking, and the claiming of prizes.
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

    /// <summary>Claims the prize. The week is closed before the prize is shown, so that it is paid only once, whatever happens.</summary>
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

    /// <summary>Lets testers close the week with the space bar, without its prize.</summary>
    public void Update()
    {
        if (!isOpen || !DebugOptions.WentDown(Key.Space)) return;
        Week.UpdateRank();
        Week.state = EventStatus.EventState.Claimed;
        LoadTopWeeklyScore();
    }

    /// <summary>Updates the tab when a week begins or ends while the player is looking. The states between two weeks are skipped.</summary>
    void OnWeekChanged()
    {
        if (playerTabs.SelectingIndex == WeeklyTab && Week.IsStarted && !Week.IsClaimed) ReloadCurrentTab();
    }

    /// <summary>Loads the weekly ranking. The game calculates it itself: the request only checks that the backend is there.</summary>
    IEnumerator LoadWeek(WeeklyRankItemManager list)
    {
        var awaited = new AwaitedReply(new ReadTopWeeklyScoreReq(0), Connection.MaxRequestTime);
        yield return awaited;
        if (awaited.Reply.State != ResponeState.SUCCESS)
        {
            list.ShowFailure();
            if (isOpen) Connection.ShowErrorText(awaited.Reply.State);
            yield break;
        }
        list.SetData(Week.GetRankList());
        yield return Wait.RealSeconds(list.ItemShowDuration);
        if (!list.Object.IsLive) yield break;
        if (Week.IsOver) list.scroller!.JumpTo(Week.Rank - 1, JumpSeconds, JumpOffset).Ease(Ease.Linear);
        CheckTabLoad(MenuTab.Player, WeeklyTab);
    }
}
