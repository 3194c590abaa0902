namespace Velkora.Game.Director;

/// <summary>
/// An earlier version of <see cref="DifficultyWithSegmentConfig"/>, which is the same for all players. No level uses it any more.
/// </summary>
public sealed class DifficultyConfigNew : RemoteAsset<AllDifficultyConfigNew>
{
    public AllDifficultyConfigNew allDifficultyConfigNew = new();

    public static DifficultyConfigNew Instance => ResourceManager.Get<DifficultyConfigNew>();

    protected override ref AllDifficultyConfigNew Record => ref allDifficultyConfigNew;

    public void ValidateAndGenerate()
    {
        foreach (var band in Record.dl) band.Validate();
        Generate();
    }
}

public sealed class AllDifficultyConfigNew : LevelBands<DifficultyConfigAtLevelNew, DifficultyAtLevelType>;
