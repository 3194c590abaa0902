using Velkora.Game.Director;

namespace Velkora.Game.Config;

partial class FirebaseRemote
{
    readonly RemoteRecord<AllSegmentConfig> segments = DirectorTable(
        KeyRemote.SegmentConfig, "AllSegmentConfig", () => SegmentConfig.Instance.allSegmentConfig);

    readonly RemoteRecord<AllDifficultyWithSegmentConfig> plans = DirectorTable(
        KeyRemote.DifficultyWithSegmentConfig, "AllDifficultyWithSegmentConfig",
        () => DifficultyWithSegmentConfig.Instance.allDifficultyWithSegmentConfig);

    readonly RemoteRecord<AllBoosterSaveConfig> boosterSaves = DirectorTable(
        KeyRemote.BoosterSaveConfig, "UpdateBoosterSaveConfig", () => BoosterSaveConfig.Instance.allBoosterSaveConfig);

    public static AllSegmentConfig AllSegmentConfig => Instance.segments.Read()!;
    public static AllDifficultyWithSegmentConfig AllDifficultyWithSegmentConfig => Instance.plans.Read()!;
    public static AllBoosterSaveConfig allBoosterSaveConfig => Instance.boosterSaves.Read()!;

    /// <summary>The director is never without its tables: whatever goes wrong, the one that ships holds.</summary>
    static RemoteRecord<T> DirectorTable<T>(RemoteValue<string> key, string report, Func<T> shipped) where T : class =>
        new(key, report, shipped) { StandIn = StandIn.WhenMissing | StandIn.OnError | StandIn.Lasting };

    /// <summary>The server's values may have chosen other levels for the player.</summary>
    void PreloadLevels() => StartRoutine(LevelFileManager.Instance.IE_PreloadLevel(3));

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> SegmentConfig = new("SegmentConfig", "", KeyAssignConfig.SegmentConfig);
        public static readonly RemoteValue<string> DifficultyWithSegmentConfig =
            new("DifficultyWithSegmentConfig", "", KeyAssignConfig.DifficultyWithSegmentConfig);

        /// <summary>Before there are remote values, it is a table without a band.</summary>
        public static readonly RemoteValue<string> BoosterSaveConfig = new("BoosterSaveConfig", """{"eh":false}""");
    }
}
