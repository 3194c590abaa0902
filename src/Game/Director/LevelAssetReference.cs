namespace Velkora.Game.Director;

/// <summary>A level of a set, with its asset.</summary>
public sealed class LevelAssetReference(int level, string file)
{
    LevelMark? mark;

    public int level { get; } = level;

    public AssetReference<Template> asset { get; } = new(file);

    /// <summary>How hard the level is marked. The file is read when this is first used.</summary>
    public LevelMark type => mark ??= Json.Read<Header>(Runtime.Current.Content.Bytes(file)).levelHardMark;

    sealed class Header { public LevelMark levelHardMark = LevelMark.Normal; }
}
