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

    /// <summary>
    /// Returns a record for the director, which always needs its tables. Whatever goes wrong, the one that ships with the game
    /// is used.
    /// </summary>
    static RemoteRecord<T> DirectorTable<T>(RemoteValue<string> key, string report, Func<T> shipped) where T : class =>
        new(key, report, shipped) { Fallback = Fallback.WhenMissing | Fallback.OnError | Fallback.Cached };

    /// <summary>Preloads levels again, because the server's values may have selected different ones for the player.</summary>
    void PreloadLevels() => StartRoutine(LevelFileManager.Instance.IE_PreloadLevel(3));

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> SegmentConfig = new("SegmentConfig", "", KeyAssignConfig.SegmentConfig);
        public static readonly RemoteValue<string> DifficultyWithSegmentConfig =
            new("DifficultyWithSegmentConfig", "", KeyAssignConfig.DifficultyWithSegmentConfig);

        /// <summary>The default, which is used until there are remote values, is a table without any bands.</summary>
        public static readonly RemoteValue<string> BoosterSaveConfig = new("BoosterSaveConfig", """{"eh":false}""");
    }
}
