using Velkora.Services.Analytics;
using Own = Velkora.Game.Analytics.AnalyticsEventName;

namespace Velkora.Game.Analytics;

// The game's own events. Each begins with the same data about the device and the player.
partial class AnalyticsManager
{
    static gameplay_info Attempt => gameplay_info.Instance;

    /// <param name="timeSpent">The seconds played since the last session event.</param>
    public static void SessionEvent(int timeSpent) =>
        Send(Own.SessionEvent, () => [new("time_spent", timeSpent), new("session_count", WQAnalytic.SessionCount)]);

    public static void AbTestEnter(int abNum, string abGroup) =>
        Send(Own.AbTestEnter, () => [new("ab_num", abNum), new("ab_group", abGroup)]);

    public static void BoosterUse(string boosterName) => Send(Own.BoosterUse, () => [new("booster_name", boosterName), .. BoardParameters]);

    public static void GoldUse(int coinNum, string sourceId) =>
        Send(Own.GoldUse, () => [new("coin_num", coinNum), new("source_id", sourceId), .. BoardParameters]);

    public static void GoldEarn(int coinNum, string sourceId) =>
        Send(Own.GoldEarn, () => [new("cash_num", coinNum), new("source_id", sourceId)]);

    public static void LevelStart(
        int attempCount, int music_volume, int mute_st, int music_active, int sfx_active, int haptic_active, int battery_level) =>
        Send(Own.LevelStart, () =>
        [
            new("attemp_count", attempCount), new("music_volume", music_volume), new("mute_st", mute_st),
            new("music_active", music_active), new("sfx_active", sfx_active), new("haptic_active", haptic_active),
            new("battery_level", battery_level), new("max_screw", Attempt.max_dp), new("init_screw_color", Attempt.init_color),
        ]);

    public static void LevelEnd(int levelState, int attempCount, int skill, int timeSpent, int uselessMove, int consUseless,
        int useDrillCount, int useBroomCount, int useMagnetCount, int playOnCount) =>
        Send(Own.LevelEnd, () =>
        [
            new("level_state", levelState), new("attemp_count", attempCount), new("skill", skill), new("time_spent", timeSpent),
            new("useless_move", uselessMove), new("cons_useless", consUseless),
            new("dr_count", useDrillCount), new("br_count", useBroomCount), new("mg_count", useMagnetCount),
            new("play_on_count", playOnCount), .. BoardParameters, new("soi_count", Attempt.soiCount),
        ]);

    public static void TutorialEvent(string tutId, int tutStep, string tutState) =>
        Send(Own.TutorialEvent, () => [new("tut_id", tutId), new("tut_step", tutStep), new("tut_state", tutState)]);

    /// <param name="iapState">1 if the purchase succeeded, otherwise 0.</param>
    /// <param name="iapReceipt">Not sent, because it proves the purchase and the chunk files aren't encrypted.</param>
    public static void IapEvent(int iapState, string iapSku, float iapValue, string? iapTransId, string? iapReceipt) =>
        Send(Own.IapEvent, () =>
        [
            new("iap_state", iapState), new("iap_sku", iapSku), new("iap_value", Math.Round(iapValue, 3)),
            new("iap_trans_id", iapTransId), new("iap_receipt", ""), .. BoardParameters,
        ]);

    public static void AdsEvent(int adsState, double adsValue, string? adsPlacement, string? adsFormat, string? adsNetwork) =>
        Send(Own.AdsEvent, () =>
        [
            new("ads_state", adsState), new("ads_value", Math.Round(adsValue, 8)),
            new("ads_placement", adsPlacement), new("ads_format", adsFormat), new("ads_network", adsNetwork), .. BoardParameters,
        ]);

    static void LocationEvent(string geoCountry, string geoState, string geoCity, string urlSource, string geoJson) =>
        Send(Own.LocationEvent, () =>
        [
            new("geo_country", geoCountry), new("geo_state", geoState), new("geo_city", geoCity),
            new("url_source", urlSource), new("geo_json", geoJson),
        ]);

    /// <summary>Reports the installation. Values that a desktop doesn't have or doesn't reveal are 0.</summary>
    static void InstallEvent() => Send(Own.InstallEvent, () =>
    {
        var machine = Runtime.Current.Get<Machine>();
        var (battery, graphics) = (machine.Battery(), machine.Graphics);
        return
        [
            new("install_id", s_installId), new("batt_lv", Math.Round(battery.Level, 3)), new("batt_stt", battery.Status),
            new("unique_id", s_deviceId), new("sys_ram", machine.MemoryMegabytes), new("gpu_ram", 0),
            new("proc_cnt", machine.ProcessorCount), new("proc_type", machine.Processor), new("proc_freq", 0),
            new("os_family", machine.SystemFamily), new("dev_name", machine.Name), new("dev_type", "Desktop"),
            new("gpu_name", graphics.Name), new("gpu_vend", graphics.Vendor), new("gpu_id", 0), new("gpu_vend_id", 0),
            new("gpu_api", graphics.Interface), new("gpu_ver", graphics.Version), new("gpu_shader_lv", 0), new("gpu_mult", false),
            new("has_accel", 0), new("has_gyro", 0), new("has_loc", 0), new("has_vib", 0),
            new("has_audio", Runtime.Current.Audio is SdlMixer ? 1 : 0), new("has_shadow", 0), new("has_async", 0),
        ];
    });

    /// <summary>Sends an event. If events aren't tracked, it isn't even built, so that no record is loaded for it.</summary>
    static void Send(Own name, Func<EventParameter[]> details)
    {
        if (!sb_CanTrack) return;
        AddEventData(new($"{name}", [.. s_Current?.GetDefaultParameters() ?? [], .. details()], AppSettings.Instance.datasetId));
    }

    EventParameter[] GetDefaultParameters()
    {
        var (player, boosters) = (PlayerStatus.Instance, BoosterStatus.Instance);
        var basics = new BasicInfo(userId, player.Level, player.TotalPlay, player.LastPlayedLevelName, player.IapCount,
            Math.Round(player.IapTotal, 3), player.AdRewardCount, player.AdInterCount, Math.Round(player.AdsTotal, 3), player.Coin);
        var inventory = new Inventory(
            player.lifeInfo.number, boosters[ItemID.DrillBooster], boosters[ItemID.BroomBooster], boosters[ItemID.MagnetBooster]);
        return
        [
            new("event_time", UnixMilliseconds), new("device_info", _deviceInfo), new("scene_name", $"{SceneLoader.Instance?.curScene}"),
            new("install_id", installId), new("device_id", s_deviceId), new("is_online", Runtime.Http.IsReachable ? 1 : 0),
            new("basic_info", basics), new("inventory", inventory),
        ];
    }
}
