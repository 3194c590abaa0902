namespace Velkora.Game.Director;

/// <summary>An earlier form of <see cref="DifficultyWithSegmentConfig"/>, the same for all players. No level is played by it.</summary>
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
