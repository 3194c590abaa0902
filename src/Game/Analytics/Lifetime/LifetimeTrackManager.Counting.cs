using System.Runtime.CompilerServices;
using static Velkora.Game.Analytics.LifetimeResourceBuffer;

namespace Velkora.Game.Analytics;

// The methods that count. Keys must have the type that their row has in CounterLayouts. Failures never reach the caller.
partial class LifetimeTrackManager
{
    /// <summary>How much each purchase of a booster adds to its counter, although it only gives one.</summary>
    const int BoostersBought = 3;

    /// <summary>The words that mark a deal in a product's name, with the key of the deal.</summary>
    static readonly (string Word, int Key)[] deals = [("endless_treasure", 0), ("travel_deal", 1), ("refill_life", 2), ("remove_ads", 5)];

    /// <param name="type">An <see cref="EarnType"/>.</param>
    public static void MappingEarnGold(int num, byte type, object? source) => Add(root => root.GoldEarnP.From(type), source, num);
    public static void MappingEarnLive(object? source, int num) => Add(root => root.LiveEarnP.EarnLive, source, num);
    public static void MappingGoldSpendMove(object? purpose, int num) => Add(root => root.GoldSpendP.SpendMove, purpose, num);
    public static void MappingGoldSpendLive(int num) => Add(root => root.GoldSpendP.SpendLive, 0, num);
    public static void MappingGoldSpendUntrack(int num) => Add(root => root.GoldSpendP.UnTrack, 0, num);
    public static void MappingLiveOpsJoin(LiveOpsID id) => Add(root => root.LiveOpsP.LiveOpsJoin, id);
    public static void MappingLiveOpsWin(LiveOpsID id) => Add(root => root.LiveOpsP.LiveOpsWin, id);
    public static void MappingLiveOpsOnTop(LiveOpsID id) => Add(root => root.LiveOpsP.LiveOpsOnTop, id);
    public static void MappingLiveOpsNearTop(LiveOpsID id) => Add(root => root.LiveOpsP.LiveOpsNearTop, id);
    public static void MappingOfferAds(AdLocation loc) => Add(root => root.AdsWatchP.AdsOffer, loc);
    public static void MappingImpAds(string? placement) => Add(root => root.AdsWatchP.AdsImp, placement);
    public static void MappingStar(bool isEarn, int num) =>
        Add(root => isEarn ? root.GameStateP.StarEarn : root.GameStateP.StarSpend, 0, num);

    /// <summary>Does nothing. There are counters for clicks, but they aren't used.</summary>
    public static void MappingClick(PopupID pop, ButtonID btn) { }

    /// <param name="chestvalue">The amounts of the prizes, in the slots of <see cref="Invt"/>.</param>
    public static void MappingChest(int[]? chestvalue, byte type, object? source) => Count("[LTTM]", root =>
    {
        EarnGroup?[] groups =
        [
            root.GoldEarnP, null, null, root.LiveEarnUlmP,
            root.RocketEarnP, root.RocketEarnUlmP, root.BombEarnP, root.BombEarnUlmP, root.DiscoEarnP, root.DiscoEarnUlmP,
            root.DrillEarnP, root.BoxingEarnP, root.HammerEarnP, root.HandEarnP,
        ];
        foreach (var (group, amount) in groups.Zip(chestvalue ?? []))
            if (amount > 0) group?.From(type).Mapping(source, amount);
    });

    /// <summary>Counts a booster that was bought with coins during a level.</summary>
    public static void MappingEarnBooster(ItemID bst, int pricing) => Count("[LTTM]", root =>
    {
        if (CountersOf(bst, root) is not var (earned, _, priceKey)) return;
        earned.From(EarnType.from_other).Mapping(0, BoostersBought);
        root.GoldSpendP.SpendIngameBooster.Mapping(priceKey, pricing);
    });

    public static void MappingIgBoosterSp(ItemID id) => Count("[LTTM]", root => CountersOf(id, root)?.Used.Mapping(0, 1));

    /// <param name="id">There are two ids for each start booster: one for a normal booster, then one for an unlimited one.</param>
    public static void MappingStBoosterSp(int id) => Count("[LTTM] MappingStBoosterSp", root =>
    {
        Counters[] rows = [root.RocketSpendP.SpendRocket, root.BombSpendP.SpendBomb, root.DiscoSpendP.SpendDisco];
        if (id is >= 0 and <= 5) rows[id / 2].Mapping(id % 2, 1);
    });

    /// <summary>
    /// Counts a purchase that succeeded or failed. Of today's products, only the piggy bank and the season pass are counted, because no
    /// other has any of these words in its name.
    /// </summary>
    public static void MappingPurc(ItemID item, bool result) => Count("[LTTM] MappingPurc", root =>
    {
        Purchases group = result ? root.EngagePurcSuccessP : root.EngagePurcFailP;
        string name = $"{item}";
        if (name.Contains("bundle_")) group.Bundle.Mapping(item, 1);
        else if (name.Contains("gold_")) group.Gold.Mapping(item, 1);
        else if (Array.Find(deals, deal => name.Contains(deal.Word)) is (not null, var key)) group.Deal.Mapping(key, 1);
        else if (item == ItemID.com_qorvex_piggybank) group.Deal.Mapping(4, 1);
        else if (item == ItemID.season_pass) group.Deal.Mapping(3, 1);
    });

    public static void OnGameWin() => CountResult(key: 0, streak =>
    {
        if (streak.IsCurrentAreMax) streak.Mapping(1, 1);
        streak.Mapping(0, 1);
    });

    public static void OnGameLose() => CountResult(key: 2, streak => streak.ClearCurrentStreak());
    public static void OnGameQuit() => CountResult(key: 4, streak => streak.ClearCurrentStreak());

    /// <summary>Counts the result of a level. With unlimited lives, it goes into the next slot.</summary>
    static void CountResult(int key, Action<LevelWinStreak> moveStreak, [CallerMemberName] string entry = "") =>
        Count($"[LTTM] {entry}", root =>
        {
            root.GameLevelP.PlayLevel.Mapping(PlayerStatus.Instance.lifeInfo.isInfinite ? key + 1 : key, 1);
            moveStreak(root.GameLevelP.WinStreak);
        });

    /// <summary>Returns the counters of a booster. The groups use other names for the boosters than the game does.</summary>
    static (EarnGroup Earned, Counters Used, int PriceKey)? CountersOf(ItemID booster, LifetimeResourceBuffer root) => booster switch
    {
        ItemID.DrillBooster => (root.HammerEarnP, root.HammerSpendP.SpendHammer, 2),
        ItemID.BroomBooster => (root.DrillEarnP, root.DrillSpendP.SpendDrill, 0),
        ItemID.MagnetBooster => (root.HandEarnP, root.HandSpendP.SpendHand, 3),
        ItemID.HammerBooster => (root.BoxingEarnP, root.BoxingSpendP.SpendBoxing, 1),
        _ => null,
    };

    static void Add(Func<LifetimeResourceBuffer, Counters> row, object? key, int amount = 1, [CallerMemberName] string entry = "") =>
        Count($"[LTTM] {entry}", root => row(root).Mapping(key, amount));
}
