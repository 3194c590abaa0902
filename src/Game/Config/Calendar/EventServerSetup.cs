namespace Velkora.Game.Config;

/// <summary>The assets that have to be loaded before an event can be shown.</summary>
public sealed class EventServerSetup
{
    public LiveOpsID id;
    public List<AssetReference<Template>> assetReferences = [];
}
