using Velkora.Game.Home;
using Velkora.Protocol;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>The league's leaderboard, where the best players claim their prize once the league has ended.</summary>
public sealed partial class RoyalLeagueLeaderboardPopup : EventPopup<RoyalLeagueLeaderboardPopup>
{
    public required RoyalLeagueItemManager itemManager;
    public required SceneObject multiplier, offlineNotice;

    /// <summary>The panel with the prize and its button.</summary>
    public required RectTransform rectClaimBG;
    public required Image prizeIcon;

    static RoyalLeagueStatus League => RoyalLeagueStatus.Instance;

    public void ShowPopup() => ShowPopup(League, null, null);

    public override void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete)
    {
        base.ShowPopup(status, onShowComplete, onHideComplete);
        CheckClaimable();
        LoadLeaderBoardData();
    }

    public override void Hide()
    {
        base.Hide();
        SlideHomeInIfLast();
    }

    public void LoadLeaderBoardData()
    {
        offlineNotice.Active = false;
        itemManager.ShowLoading(true);
        League.ReadLeaderboard(ShowBoard);
    }

    public void CheckClaimable()
    {
        multiplier.Active = !League.IsFinished && !League.IsClaimable;
        rectClaimBG.Object.Active = League.IsClaimable;
        ShowClaimButton(League.IsClaimable);
        ((RectTransform)Transform).Rebuild();
        if (!League.IsClaimable) return;
        rectClaimBG.LocalScale = new(1.1f);
        rectClaimBG.ScaleTo(1, 0.2f).Ease(Ease.OutBack).InRealTime();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(SignInManager.Instance!.OnLoginSuccess, () =>
        {
            if (isShowed && offlineNotice.Active) LoadLeaderBoardData();
        });
    }

    /// <summary>The league can end, and the prize be confirmed, while the popup is open.</summary>
    protected override void OnStateChange(EventState state)
    {
        CheckClaimable();
        if (League.IsClaimable) LoadLeaderBoardData();
    }

    /// <summary>
    /// Closing the leaderboard must not cost the player a prize: the next tick may still have to end the league, or the backend to
    /// confirm the rank.
    /// </summary>
    protected override void OnEventFinishedClose()
    {
        if (!League.HasJoined && !League.HasPrizeUnclaim) base.OnEventFinishedClose();
    }

    protected override void OnInfoClick() => RoyalLeagueStartPopup.Instance!.ShowPopup();

    protected override void OnClaimPrize()
    {
        base.OnClaimPrize();
        if (!League.IsClaimable || itemManager.FindCurrentUserData() is not { } own) return;
        var prizes = own.prizeData ?? [];
        var from = itemManager.FindCurrentUserItem()?.prizeIcon ?? prizeIcon;
        if (prizes.Length > 0) Present(prizes, from.Transform.Position);
        League.Claim(prizes);
        Hide();
    }

    /// <summary>Shows the prizes. The counters are frozen from now on, until the prizes land.</summary>
    static void Present(PrizeData[] prizes, Vector3 from)
    {
        var (home, spawners) = (HomeManager.Instance, SpawnerManager.Instance!);
        PrizePresenter.HoldCounters();
        if (home != null && prizes is [{ itemID: PrizeID.Coin } coins])
        {
            var flight = spawners.GetSpawnerInstance<CoinSpawner>();
            flight.SetPosition(from);
            flight.SpawnCoin(coins.number, home.coinInfo, fallDown: true, onAnimationFinishCallback: PrizePresenter.ReleaseCounters);
            return;
        }
        var show = spawners.GetSpawnerInstance<PrizeSpawner>();
        show.SetTitleText(PrizeSpawner.Congratulations);
        show.SpawnPrizeOneTime(prizes, PrizePresenter.ReleaseCounters);
    }

    void ShowBoard(RoyalLeagueResData? board)
    {
        if (!isShowed) return;
        offlineNotice.Active = board == null;
        itemManager.SetData(board == null ? [] : RoyalLeagueStatus.GetItemDatas(board));
        if (board == null) TextPopup.Show(LeaguePopups.OfflineMessage);
        if (League.IsClaimable && itemManager.FindCurrentUserData() is { } own) ShowPrize(own);
    }

    void ShowPrize(RankItemData own)
    {
        itemManager.SetUserPrizeReady();
        txtDescriptChangeL?.Show(txtDescriptChangeL.key, $"{own.rank}");
        var chest = DataSetter.Instance.WorldLeagueData.ElementAtOrDefault(own.rank - 1)?.chestId;
        var look = own.prizeData is [var only] ? only.itemID : chest;
        prizeIcon.Picture = look == null ? null : ItemIDtoSprite.Instance.GetSprite(look.Value);
    }
}
