namespace Velkora.Game.Config;

public sealed partial class FirebaseRemote
{
    readonly RemoteRecord<AllBoosterConfigs> boosters = new(
        KeyRemote.AllBoosterConfig, "UpdateAllBoosterConfig", () => BoosterConfig.Instance.allBoosterConfigs)
    {
        IsEmpty = boosters => boosters.cl.Count == 0,
    };

    readonly RemoteRecord<DailyTaskConfigContent> dailyTasks = new(
        KeyRemote.DailyTaskConfig, "AllDailyTaskConfig", () => DailyTaskConfig.Instance.AllDailyTaskConfig);

    readonly RemoteRecord<FeatureUnlockConfigContent> features = new(
        KeyRemote.FeatureUnlockConfig, "FeatureUnlockConfig", () => FeatureUnlockConfig.Instance.c)
    {
        Fallback = Fallback.OnError | Fallback.Cached,
    };

    readonly RemoteRecord<AllLiveOpsSchedules> calendar = new(KeyRemote.LiveOpsConfig, "liveOps") { IsReadOnce = true };

    /// <summary>Routes to levels in other sets. Without this record, all levels come from the main set.</summary>
    readonly RemoteRecord<AllLevelRemoteOption> levelRoutes = new(KeyRemote.LevelRemoteConfig, "AllLevelRemoteOption");

    readonly RemoteRecord<RedeemCodeListWrapper> redeemCodes = new(
        KeyRemote.RedeemCodes, "UpdateRedeemCodesConfig", () => RedeemCodeConfig.Instance.redeemCodeListWrapper)
    {
        IsEmpty = codes => codes.list.Count == 0,
    };

    readonly RemoteRecord<AllWinRewardConfigs> winRewards = new(
        KeyRemote.WinRewardConfig, "UpdateWinRewardConfig", () => WinRewardConfig.Instance.allWinRewardConfigs)
    {
        IsEmpty = rewards => rewards.cl.Count == 0,
    };

    public static AllBoosterConfigs? allBoosterConfigs => Instance.boosters.Read();
    public static DailyTaskConfigContent? AllDailyTaskConfig => Instance.dailyTasks.Read();
    public static FeatureUnlockConfigContent? FeatureUnlockConfigContent => Instance.features.Read();
    public static AllLevelRemoteOption? AllLevelRemoteOption => Instance.levelRoutes.Read();
    public static AllLiveOpsSchedules? liveOps => Instance.calendar.Read();
    public static RedeemCodeListWrapper? RedeemCodeListWrapper => Instance.redeemCodes.Read();
    public static AllWinRewardConfigs? allWinRewardConfigs => Instance.winRewards.Read();
}
