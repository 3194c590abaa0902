namespace Velkora.Game.Director;

/// <summary>One level of a set.</summary>
public sealed class LevelAssetReference(int level, string file)
{
    LevelMark? mark;

    public int level { get; } = level;

    public AssetReference<Template> asset { get; } = new(file);

    /// <summary>The file is read for it, when somebody asks for the first time.</summary>
    public LevelMark type => mark ??= Json.Read<Header>(Runtime.Current.Content.Bytes(file)).levelHardMark;

    sealed class Header { public LevelMark levelHardMark = LevelMark.Normal; }
}
