namespace Velkora.Game.Ui;

/// <summary>Where the template of a spawner is found.</summary>
public sealed class SpawnerReference
{
    public SpawnerID id;
    public AssetReference<Template> reference = new();
}
