namespace Velkora.Game.App;

/// <summary>Keeps track of the assets loaded for a scene, and releases them when the scene ends.</summary>
public sealed class AddressableCleaner : Singleton<AddressableCleaner>
{
    readonly HashSet<AssetReference> references = [];

    public void Add(AssetReference reference) => references.Add(reference);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        foreach (var reference in references) AddressableUtil.ReleaseAddressableIfNoUses(reference);
    }
}
