namespace Velkora.Game.App;

/// <summary>A component that came from a template, which it releases when it is destroyed.</summary>
public abstract class AddressableContent : FieldCleaner
{
    public AssetReference<Template>? assetReference;

    protected override void OnDestroy()
    {
        AddressableUtil.ReleaseAddressableIfNoUses(assetReference);
        base.OnDestroy();
    }
}
