namespace Velkora.Game.App;

/// <summary>A component built from a template asset, which it releases when it is destroyed.</summary>
public abstract class AddressableContent : FieldCleaner
{
    public AssetReference<Template>? assetReference;

    /// <summary>Returns a pool whose objects know which template they were built from.</summary>
    public static ObjectPool NewPool(Template template, AssetReference<Template> reference) => new(() =>
    {
        var made = template.Build();
        made.Get<AddressableContent>()!.assetReference = reference;
        return made;
    });

    protected override void OnDestroy()
    {
        AddressableUtil.ReleaseAddressableIfNoUses(assetReference);
        base.OnDestroy();
    }
}
