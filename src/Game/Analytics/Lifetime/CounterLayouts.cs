using static Velkora.Game.App.AdLocation;
using static Velkora.Game.Player.ItemID;

namespace Velkora.Game.Analytics;

/// <summary>The slots of each kind of row. They are stored in this order, so none may be moved or removed.</summary>
static class CounterLayouts
{
    static readonly (LiveOpsID Id, string Reward, string Placing)[] events =
    [
        (LiveOpsID.Ballone_Rise, "drone_rise", "drise"),
        (LiveOpsID.Duke_Fortune, "lucky_jackpot", "ljackpot"),
        (LiveOpsID.Magic_Cauldron, "magic_cauldron", "mpaint"),
        (LiveOpsID.Team_Quest, "team_quest", "tquest"),
        (LiveOpsID.Team_Battle, "team_arena", "tarena"),
        (LiveOpsID.King_Cup, "mechanic_cup", "mcup"),
        (LiveOpsID.Boat_Race, "car_race", "crace"),
        (LiveOpsID.Royal_League, "royal_league", "rleague"),
        (LiveOpsID.Book_Of_Treasure, "battery_hunter", "ghunter"),
        (LiveOpsID.Season_Pass, "season_pass", "spass"),
        (LiveOpsID.Enegy_War, "energy_war", "ewar"),
        (LiveOpsID.Propeller_Madness, "flyer_hunter", "fhunter"),
        (LiveOpsID.Lucky_Spin, "lucky_spin", "lspin"),
        (LiveOpsID.Lava, "survival_battle", "sbattle"),
    ];

    static readonly CounterSlot doubled = new("reward_x2_ads_rwd", RewardX2);

    // What is earned.
    public static readonly CounterSlot[]
        GoldFromAds = [doubled, new("shop_gold_ads_rwd", DailyGold), new("gold_x2_ads_rwd", X2GoldWin)],
        LifeTimeFromAds = [doubled],
        StartBoosterFromAds = [doubled, new("start_booster_ads_rwd", StartBooster)],
        BoosterTimeFromAds = [doubled, new("booster10m_ads_rwd", Booster10m)],
        BoosterFromAds = [doubled, new("booster_in_game_ads_rwd", BoosterInGame)],
        GoldFromEvents = [.. events.Select(each => new CounterSlot($"{each.Reward}_event_rwd", each.Id))],
        FromEvents = GoldFromEvents[..12],
        LifeTimeForFree = Numbered("{0}_free_rwd",
            "endless_treasure", "complete_car", "welcome_back", "daily_reward", "car_race", "mechanic_cup", "energy_war"),
        ForFree = LifeTimeForFree[..4],
        GoldFromOther = Numbered("{0}_other_rwd", "win_level", "win_x2"),
        BoosterFromOther = Numbered("{0}_other_rwd", "gold_trans"),
        Bought = Numbered("purc_{0}", "bundle"),
        Lives = Numbered("{0}_rwd", "add_live_ads", "refill_other", "friend_help_other", "cooldown_other");

    // What is spent.
    public static readonly CounterSlot[]
        GoldOnBoosters = Numbered("spend_buy_ib_{0}", "dr", "bx", "hm", "hn"),
        GoldOnStartBoosters = Numbered("spend_buy_sb_{0}", "roc", "bom", "dis"),
        GoldOnMoves = Numbered("spend_{0}",
            "first_count", "double_count", "triple_count", "quad_count", "lmove_free", "continue_popup", "warning_popup", "lucky_move"),
        GoldOnLives = Numbered("spend_buy_{0}", "refill_live"),
        StartBoosterUsed = Numbered("spend_to_play_{0}", "normal", "unlimited"),
        BoosterUsed = StartBoosterUsed[..1];

    // How the game is played.
    public static readonly CounterSlot[]
        Results = Numbered("play_{0}", "win", "win_ulm", "lose", "lose_ulm", "quit", "quit_ulm"),
        FirstWins = Numbered("level_first_win_{0}", "box", "unbox"),
        WinStreaks = Numbered("level_win_streak_{0}", "current", "max"),
        LoseStreaks = Numbered("level_lose_streak_{0}", "double", "three", "five", "ten"),
        Focus = Numbered("state_focus_{0}", "pause", "no_interact", "new_session", "new_day"),
        StarsEarned = Numbered("{0}_other_rwd", "win_level"),
        StarsSpent = Numbered("star_spend_{0}", "decore"),
        Engagement = Numbered("engage_count_{0}", "second", "click"),
        Placings = [.. events.Select(each => new CounterSlot($"liveops_{each.Placing}", each.Id))];

    // Buttons.
    public static readonly CounterSlot[]
        GameButtons = Numbered("engage_btn_{0}",
            "friend_profile", "edit_profile", "my_shop", "my_lives", "view_car", "leader_board", "my_team", "action_decor", "star"),
        HomeButtons =
        [
            .. Keyless("engage_btn_{0}", "season_pass", "team_arena", "car_race", "king_cup", "energy_war", "book_of_treasure",
                "flyer_hunter", "drone_rise", "survival_battle", "royal_league", "team_quest", "lucky_spin", "duke_fortune",
                "magic_caudron", "daily_reward", "travel_deal", "starter_pack", "endless_treasure", "piggy"),
            new("engage_btn_remove_ads", ButtonID.RemoveAds),
        ],
        BoosterButtons = Keyless("engage_btn_{0}", "rocket", "bomb", "disco", "drill", "boxing", "hammer", "hand");

    // Purchases and ads.
    public static readonly CounterSlot[]
        Bundles = Keyed(index => com_qorvex_starterpack + index, "purc_bundle_{0}", "starter", "luxury", "super", "mega", "giant", "king"),
        CoinPacks = Keyed(index => com_qorvex_coin_1 + index, "purc_gold_{0}", "one", "two", "three", "four", "five", "six"),
        Deals = Numbered("deal_{0}", "endless_treasure", "travel_deal", "refill_life", "season_pass", "piggy_bank", "remove_ads"),
        AdOffers = Keyed(index => AddMove + index, "{0}", "add_move", "daily_gold", "booster_in_game", "start_booster", "add_live",
            "reward_x2", "x2_gold_win", "x2_gold_reward", "interstital_ads", "banner_ads", "booster10_m"),
        AdImpressions = [.. AdOffers.Select(slot => slot with { Key = $"{slot.Key}" })];

    /// <summary>Creates slots whose keys are their indices, from 0.</summary>
    static CounterSlot[] Numbered(string pattern, params string[] names) => Keyed(index => index, pattern, names);

    static CounterSlot[] Keyless(string pattern, params string[] names) => Keyed(_ => null, pattern, names);

    static CounterSlot[] Keyed(Func<int, object?> keyAt, string pattern, params string[] names) =>
        [.. names.Select((name, index) => new CounterSlot(string.Format(pattern, name), keyAt(index)))];
}
