namespace Velkora.Game.Config;

public sealed partial class FirebaseRemote
{
    public static bool GetAnalyticsEnable() => Read(KeyRemote.AnalyticsEnable);
    public static string GetVersion() => Read(KeyRemote.AndroidVersion);
    public static string GetVersionDescription() => Read(KeyRemote.AndroidVersionDescription);
    public static bool GetForceUpdate() => Read(KeyRemote.ForceUpdate);
    /// <summary>Has no effect. A game without levels is set up with <see cref="PlayerStatus.FixContent"/>.</summary>
    public static bool FixContent => Read(KeyRemote.FixContent) != 0;
    public static int AddFirstStar => Read(KeyRemote.AddFirstStar);
    public static string AbTestVersion => Read(KeyRemote.AbTestVersion);
    public static int GetDecorAutoShowLevel() => Read(KeyRemote.DecorAutoShowLevel);
    public static string GetWinEndLevels() => Read(KeyRemote.WinEndLevels);
    public static int GetBuyMoveLimitLevel() => Read(KeyRemote.BuyMoveLimitLevel);
    public static int StartLiveTime => Read(KeyRemote.StartLiveTime);
    public static bool IsDailyRewardsOpen() => Read(KeyRemote.DailyRewardsOpen);
    public static int DailyRewardDayMax => Read(KeyRemote.DailyRewardDayMax);
    public static int RenameTutLevel => Read(KeyRemote.RenameTutLevel);
    public static bool GetPopupUpdate() => Read(KeyRemote.PopupUpdate);
    public static int NormalCoin => Read(KeyRemote.NormalCoin);
    public static int HardCoin => Read(KeyRemote.HardCoin);
    public static int SuperHardCoin => Read(KeyRemote.SuperHardCoin);
    public static int GetSurvivalBattleUnlockLevel() => Read(KeyRemote.SurvivalBattleUnlockLevel);
    public static int GetBatteryHunterUnlockLevel() => Read(KeyRemote.BatteryHunterUnlockLevel);
    public static int GetPiggyBankUnlockLevel() => Read(KeyRemote.PiggyBankUnlockLevel);
    public static int GetSeasonPassUnlockLevel() => Read(KeyRemote.SeasonPassUnlockLevel);
    public static int GetDailyTaskUnlockLevel() => Read(KeyRemote.DailyTaskUnlockLevel);
    public static int TeamUnlockLevel => Read(KeyRemote.TeamUnlockLevel);
    public static int GetDailyRewardUnlockLevel() => Read(KeyRemote.DailyRewardUnlockLevel);
    public static int GetWeeklyLeaderboardUnlockLevel() => Read(KeyRemote.WeeklyLeaderboardUnlockLevel);
    public static int ShowFeedbackLevel => Read(KeyRemote.ShowFeedbackLevel);
    public static string GetEventRewards() => Read(KeyRemote.EventRewards);
    public static bool IsMaintainGame() => Read(KeyRemote.MaintainGame);
    public static bool EnableDebugEvent => Read(KeyRemote.EnableDebugEvent);
    public static int RejoinEventDuration => Read(KeyRemote.RejoinEventDuration);
    public static bool FeatureAJ => Read(KeyRemote.FeatureAJ);
    public static bool SurvivalEnable => Read(KeyRemote.SurvivalEnable);
    public static int EnableUserExperienceMilstone => Read(KeyRemote.EnableUserExperienceMilstone);
    public static int LuckyMoveOpenMilstone => Read(KeyRemote.LuckyMoveOpenMilstone);
    public static int DiscountBuyMoveIAPUserMilstone => Read(KeyRemote.DiscountBuyMoveIAPUserMilstone);
    public static int EnableNewUserExperienceMilestone => Read(KeyRemote.EnableNewUserExperienceMilestone);
    public static int EarlyLevelMilstone => Read(KeyRemote.EarlyLevelMilstone);
    public static int MiddleLevelMilstone => Read(KeyRemote.MiddleLevelMilstone);
    public static int RequireInternetLevel => Read(KeyRemote.RequireInternetLevel);
    public static int ForceInternetLevel => Read(KeyRemote.ForceInternetLevel);
    public static string AllAbTestData => Read(KeyRemote.AllAbTestData);
    public static string AllSegmentData => Read(KeyRemote.AllSegmentData);
    public static bool GetMultiplyCoinRemote() => Read(KeyRemote.MultiplyCoinRemote);
    public static int GetWinGoldBase() => Read(KeyRemote.WinGoldBase);
    public static int GetGoldStart() => Read(KeyRemote.GoldStart);
    public static int GetShopGoldAds() => Read(KeyRemote.ShopGoldAds);
    public static int GetMultipleCoinPiggy() => Read(KeyRemote.MultipleCoinPiggy);
    public static bool GetEnableShowTutPiggyBank() => Read(KeyRemote.EnableShowTutPiggyBank);
    public static bool GetEnableLocalization() => Read(KeyRemote.EnableLocalization);

    /// <summary>Returns the first level at which a purchase makes the player a buyer. See <see cref="IsBuyer"/>.</summary>
    public static int GetIapAtLevel() => Read(KeyRemote.IapAtLevel);

    public static int SurvivalDuration => Read(KeyRemote.SurvivalDuration);
    public static int SurvivalRewardCoin => Read(KeyRemote.SurvivalRewardCoin);
    public static string GetCollectDataBlock() => Read(KeyRemote.CollectDataBlock);
    public static bool LeagueMatchTest => Read(KeyRemote.LeagueMatchTest);
    public static bool GetEnableOldVersionCar() => Read(KeyRemote.EnableOldVersionCar);
    public static bool GetEnableComboFx() => Read(KeyRemote.EnableComboFx);

    /// <summary>Does the opposite of what its name says: returns true if the event isn't in the list.</summary>
    public static bool ContainsDisableParams(string eventName) => !Read(KeyRemote.DisableAnalyticParams).Contains(eventName);

    public static List<int> InteruptPowerupBoxLevels
    {
        get
        {
            var levels = KeyRemote.InteruptPowerupBoxLevels;
            try { return [.. Read(levels).Split(',').Select(int.Parse)]; }
            catch (Exception error)
            {
                Report(nameof(InteruptPowerupBoxLevels), $"{levels.Key}: {error.Message}");
                return [];
            }
        }
    }

    /// <summary>Whether the player has reached the level from which the game only runs with a network connection.</summary>
    public static bool ForceInternet => PlayerStatus.Instance.Level >= ForceInternetLevel;

    public static bool RequireInternet => PlayerStatus.Instance.Level >= RequireInternetLevel;

    /// <summary>Whether the player's last purchase was late enough in the game for them to get the prices for paying players.</summary>
    public static bool IsBuyer => PlayerStatus.Instance.LastIapLevel >= GetIapAtLevel();

    /// <summary>Returns the name of the running program.</summary>
    public static string GetAppID() => AppDomain.CurrentDomain.FriendlyName;

    /// <summary>
    /// The keys of the remote values. To add a value, add one line here and one above. Values created with "new" instead of
    /// Default have to be sent by the server. If they aren't, texts are empty and bools are false once the game has started.
    /// Numbers keep their default, but report an error each time they are read.
    /// </summary>
    public static partial class KeyRemote
    {
        static readonly Dictionary<string, object> defaults = [];

        public static readonly RemoteValue<bool> AnalyticsEnable = Default("AnalyticsEnable", true);
        public static readonly RemoteValue<string> AndroidVersion = Default("android_version", "0");
        public static readonly RemoteValue<string> IosVersion = Default("ios_version", "0");
        public static readonly RemoteValue<string> AndroidVersionDescription = Default("android_version_description", "Fix Bug");
        public static readonly RemoteValue<string> IosVersionDescription = Default("ios_version_description", "Fix Bug");
        public static readonly RemoteValue<bool> ForceUpdate = Default("android_force_update", false);
        public static readonly RemoteValue<bool> IosForceUpdate = Default("ios_force_update", false);
        public static readonly RemoteValue<int> FixContent = Default("fix_content", 0);
        public static readonly RemoteValue<int> AddFirstStar = Default("add_first_star", 0);
        public static readonly RemoteValue<string> AbTestSegment = Default("abTest_segment", "GroupA");
        public static readonly RemoteValue<string> AbTestVersion = Default("abTest_version", "1.0");
        public static readonly RemoteValue<int> StartTutCase = Default("start_tut_case", 1);
        public static readonly RemoteValue<int> DecorAutoShowLevel = Default("decor_auto_show_level", 0);
        public static readonly RemoteValue<string> WinEndLevels = Default("forceGoHomeLevels", "1,2");
        public static readonly RemoteValue<int> BuyMoveLimitLevel = Default("limit_buy_move_level", 20);
        public static readonly RemoteValue<string> LevelRemoteConfig = Default("LevelRemoteConfig", "", KeyAssignConfig.LevelRemoteConfig);
        public static readonly RemoteValue<int> StartLiveTime = Default("start_live_time", 30, KeyAssignConfig.StartLiveTime);
        public static readonly RemoteValue<bool> DailyRewardsOpen = Default("daily_rewards_open", true, KeyAssignConfig.OpenDailyRewards);
        public static readonly RemoteValue<int> DailyRewardDayMax =
            Default("daily_reward_open_day_max", 30, KeyAssignConfig.DailyRewardDayMax);
        public static readonly RemoteValue<int> RenameTutLevel = Default("rename_tut_level", 40);
        public static readonly RemoteValue<bool> PopupUpdate = Default("show_update_popup", false);
        public static readonly RemoteValue<int> NormalCoin = Default("normal_coin", 30);
        public static readonly RemoteValue<int> HardCoin = Default("hard_coin", 70);
        public static readonly RemoteValue<int> SuperHardCoin = Default("super_hard_coin", 100);
        public static readonly RemoteValue<int> EnergyWarUnlockLevel = Default("energy_war_unlock_Level", 31);
        public static readonly RemoteValue<int> CarRaceUnlockLevel = Default("car_race_unlock_Level", 51);
        public static readonly RemoteValue<int> SurvivalBattleUnlockLevel =
            Default("survival_unlock_Level", 16, KeyAssignConfig.SurvivalBattleUnlockLevel);
        public static readonly RemoteValue<int> PowupboxUnlockLevel = Default("powupbox_unlock_Level", 32);
        public static readonly RemoteValue<int> BatteryHunterUnlockLevel =
            Default("battery_hunter_unlock_Level", 9, KeyAssignConfig.BatteryHunterUnlockLevel);
        public static readonly RemoteValue<int> PiggyBankUnlockLevel =
            Default("piggy_bank_unlock_Level", 4, KeyAssignConfig.PiggyBankUnlockLevel);
        public static readonly RemoteValue<int> SeasonPassUnlockLevel =
            Default("season_pass_unlock_Level", 9999, KeyAssignConfig.SeasonPassUnlockLevel);
        public static readonly RemoteValue<int> MechanicCupUnlockLevel = Default("mechanic_cup_unlock_Level", 25);
        public static readonly RemoteValue<int> TeamArenaUnlockLevel = Default("team_arena_unlock_level", 47);
        public static readonly RemoteValue<int> TeamQuestUnlockLevel = Default("team_quest_unlock_level", 10000);
        public static readonly RemoteValue<int> DroneRiseUnlockLevel = Default("drone_rise_unlock_level", 71);
        public static readonly RemoteValue<int> DailyTaskUnlockLevel =
            Default("daily_task_unlock_level", 11, KeyAssignConfig.DailyTaskUnlockLevel);
        public static readonly RemoteValue<int> TeamUnlockLevel = Default("team_unlock_level", 43);
        public static readonly RemoteValue<int> TravelDealUnlockLevel = Default("travel_deal_unlock_level", 120);
        public static readonly RemoteValue<int> DailyRewardUnlockLevel = Default("daily_rewards_unlock_level", 5);
        public static readonly RemoteValue<int> WeeklyLeaderboardUnlockLevel =
            Default("weekly_leaderboard_unlock_level", 53, KeyAssignConfig.WeeklyLeaderboardUnlockLevel);
        public static readonly RemoteValue<int> ShowFeedbackLevel = Default("feedback_show_level", 99999);
        public static readonly RemoteValue<string> EventRewards = Default("event_rewards", "");
        public static readonly RemoteValue<bool> MaintainGame = Default("maintain_inform", false);
        public static readonly RemoteValue<int> ControlForceGetPowBLevel = Default("control_force_get_PowB_level", 100);
        public static readonly RemoteValue<bool> SimNo = Default("sim_no", false);
        public static readonly RemoteValue<bool> EnableMultimodeH = Default("enable_multimode_H", false);
        public static readonly RemoteValue<int> StopThreadholdMove = Default("stop_threadhold_move", 3);
        public static readonly RemoteValue<int> MaxRandRMTriggerEndgame = Default("max_rand_RM_trigger_endgame", 2);
        public static readonly RemoteValue<int> MagicCauldronUnlockLevel = Default("magic_cauldron_unlock_level", 91);
        public static readonly RemoteValue<int> DukeFortuneUnlockLevel = Default("duke_fortune_unlock_level", 111);
        public static readonly RemoteValue<string> LevelChainConfig = Default("LevelChainConfig", "", KeyAssignConfig.LevelChainConfig);
        public static readonly RemoteValue<string> CarRaceConfig = Default("CarRaceConfig", "");
        public static readonly RemoteValue<bool> EnableDebugEvent = Default("DebugEvent", false);
        public static readonly RemoteValue<string> KeepPowBLevelRanges =
            Default("keep_PowB_level_ranges", "30:38,40:44,50:58,60:68,70:74,96:107,120:127");
        public static readonly RemoteValue<string> InteruptPowerupBoxLevels = Default("internuptPowBlevel", "45,95");
        public static readonly RemoteValue<string> CountryHardModeConfig =
            Default("CountryHardModeConfig", "", KeyAssignConfig.CountryHardModeConfig);
        public static readonly RemoteValue<int> MiximumWinLevel = Default("miximum_win_level", 5);
        public static readonly RemoteValue<string> CountryAdsConfig = Default("CountryAdsConfig", "", KeyAssignConfig.CountryAdsConfig);
        public static readonly RemoteValue<int> RejoinEventDuration = Default("rejoin_event_duration", 15);
        public static readonly RemoteValue<string> LiveOpsConfig = Default("LiveOpsConfig", "");
        public static readonly RemoteValue<string> CountryLevelPlaytimeConfig =
            Default("CountryLevelPlaytimeConfig", "", KeyAssignConfig.CountryLevelMoveConfig);
        public static readonly RemoteValue<string> CountryBonusPlaytimeConfig =
            Default("CountryBonusPlaytimeConfig", "", KeyAssignConfig.CountryBonusPlaytimeConfig);
        public static readonly RemoteValue<string> CountryPlusPlaytimeConfig =
            Default("CountryPlusPlaytimeConfig", "", KeyAssignConfig.CountryPlusMoveConfig);
        public static readonly RemoteValue<string> CountryRemainTimeAddConfig =
            Default("CountryRemainTimeAddConfig", "", KeyAssignConfig.CountryRemainMoveAddConfig);
        public static readonly RemoteValue<string> HardThresholdConfig =
            Default("HardThresholdConfig", "", KeyAssignConfig.HardThresholdConfig);
        public static readonly RemoteValue<string> CountryLevelStageConfig = Default("CountryLevelStageConfig", "");
        public static readonly RemoteValue<string> PipelineConfig = Default("PipelineConfig", "");
        public static readonly RemoteValue<int> ExperienceType = Default("ExperienceType", 3);
        public static readonly RemoteValue<bool> FeatureAJ = Default("FeatureAJ", true);
        public static readonly RemoteValue<bool> SurvivalEnable = Default("survival_enable", true);
        public static readonly RemoteValue<int> EnableUserExperienceMilstone = Default("EnableUserExperienceMilstone", 20);
        public static readonly RemoteValue<int> LuckyMoveOpenMilstone = Default("LuckyMoveOpenMilstone", 1);
        public static readonly RemoteValue<int> DiscountBuyMoveIAPUserMilstone = Default("DiscountBuyMoveIAPUserMilstone", 0);
        public static readonly RemoteValue<int> EnableNewUserExperienceMilestone = Default("EnableNewUserExperienceMilestone", 100);
        public static readonly RemoteValue<int> EarlyLevelMilstone = Default("EarlyLevelMilstone", 100);
        public static readonly RemoteValue<int> MiddleLevelMilstone = Default("MiddleLevelMilstone", 300);
        public static readonly RemoteValue<string> DisableAnalyticParams = Default("disable_analytic_params", "");
        public static readonly RemoteValue<string> EnableAdsByCampaign = Default("EnableAdsByCampaign", "");
        public static readonly RemoteValue<bool> EnableForceInternet = Default("enable_force_internet", false);
        public static readonly RemoteValue<int> RequireInternetLevel =
            Default("require_internet_level", 999999, KeyAssignConfig.RequireInternetLevel);
        public static readonly RemoteValue<int> ForceInternetLevel =
            Default("force_internet_level", 999999, KeyAssignConfig.ForceInternetLevel);
        public static readonly RemoteValue<string> AllAbTestData = Default("AllAbTestData", "");
        public static readonly RemoteValue<string> AllSegmentData = Default("AllSegmentData", "");
        public static readonly RemoteValue<bool> MultiplyCoinRemote =
            Default("MultiplyCoinRemote", false, KeyAssignConfig.MultiplyCoinRemote);
        public static readonly RemoteValue<int> WinGoldBase = Default("win_gold_base", 20, KeyAssignConfig.WinGoldBase);
        public static readonly RemoteValue<int> GoldStart = Default("gold_start_config", 100, KeyAssignConfig.GoldStart);
        public static readonly RemoteValue<int> ShopGoldAds = Default("shop_gold_ads", 100, KeyAssignConfig.ShopGoldAds);
        public static readonly RemoteValue<int> MultipleCoinPiggy = Default("MultipleCoinPiggy", 10);
        public static readonly RemoteValue<string> RedeemCodes = Default("RedeemCodes", "", KeyAssignConfig.RedeemCodesConfig);

        public static readonly RemoteValue<bool> EnableShowTutPiggyBank =
            new("enable_show_tut_piggy", true, KeyAssignConfig.EnableShowTutPiggyBank);
        public static readonly RemoteValue<bool> EnableLocalization = new("EnableLocalization", true, KeyAssignConfig.EnableLocalization);
        public static readonly RemoteValue<int> IapAtLevel = new("IapAtLevel", 999999);
        public static readonly RemoteValue<int> SurvivalDuration = new("survival_duration", 24);
        public static readonly RemoteValue<int> SurvivalRewardCoin = new("survival_reward_coin", 2500);
        public static readonly RemoteValue<string> CollectDataBlock = new("CollectDataBlock", "");
        public static readonly RemoteValue<bool> LeagueMatchTest = new("LeagueMatchTest", false);
        public static readonly RemoteValue<bool> EnableOldVersionCar =
            new("enable_old_version_car", false, KeyAssignConfig.EnableOldVersionCar);
        public static readonly RemoteValue<bool> EnableComboFx = new("enable_comboFx", true, KeyAssignConfig.EnableComboFx);

        public static readonly RemoteValue<string> AllBoosterConfig = new("all_booster_config", "", KeyAssignConfig.AllBoosterConfig);
        public static readonly RemoteValue<string> DailyTaskConfig = new("daily_task_config", "", KeyAssignConfig.DailyTaskConfig);
        public static readonly RemoteValue<string> FeatureUnlockConfig =
            new("FeatureUnlockConfig", "", KeyAssignConfig.FeatureUnlockConfig);
        public static readonly RemoteValue<string> WinRewardConfig = new("WinRewardConfig", "", KeyAssignConfig.WinRewardConfig);

        public static IReadOnlyDictionary<string, object> Defaults => defaults;

        static RemoteValue<T> Default<T>(string key, T value, KeyAssignConfig? assignedAs = null) where T : notnull
        {
            defaults.Add(key, value);
            return new(key, value, assignedAs);
        }
    }
}
