namespace Velkora.Game.Ui;

/// <summary>A spawner that <see cref="SpawnerManager"/> can provide, with its template.</summary>
public sealed class SpawnerReference
{
    public SpawnerID id;
    public AssetReference<Template> reference = new();
}
