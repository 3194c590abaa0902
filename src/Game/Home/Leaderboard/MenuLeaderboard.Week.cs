using Velkora.Game.Events;
using Velkora.Protocol;

namespace Velkora.Game.Home;

/// <summary>The weekly tab: its header, its board and the claim.</summary>
partial class MenuLeaderboard
{
    const float JumpSeconds = 0.15f, JumpOffset = 0.2f;

    /// <summary>"Locked", "Unlocked" or "Claimable".</summary>
    public required StateChangeManager weeklyStateChange;
    public required LocalizedText lockedLocalized, claimLocalized;
    public required Label txtRank;
    public required PrizeStateHelper prizeStateHelper;
    public required Button claimPrizeButton;

    public void LoadTopWeeklyScore()
    {
        var list = playerWeeklyRankManager;
        list.podium.ShowChests();
        if (!Week.IsUnlocked())
        {
            weeklyStateChange.ChangeState("Locked");
            lockedLocalized.Show("leaderboard_text_locked", $"{Week.unlockLevel}");
            return;
        }
        weeklyStateChange.ChangeState(Week.IsOver ? "Claimable" : "Unlocked");
        if (Week.IsOver) ShowResult();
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

    void ShowResult()
    {
        var prizes = Week.GetPrizes();
        txtRank.Text = $"#{Week.Rank}";
        claimLocalized.Show(Week.IsClaimable ? "home_text_evntState_claim" : "start_popup_button_continue");
        prizeStateHelper.Object.Active = Week.IsClaimable && prizes is [{ number: > 0 }, ..];
        prizeStateHelper.Apply(prizeStateHelper.Object.Active, prizes);
        prizeStateHelper.SetChestType(Week.GetChestType());
        if (prizeStateHelper.Object.IsLive) prizeStateHelper.chestItem!.SetChestAnimReady();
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
