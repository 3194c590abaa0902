namespace Velkora.Game.App;

/// <summary>A component that came from a template, which it releases when it is destroyed.</summary>
public abstract class AddressableContent : FieldCleaner
{
    public AssetReference<Template>? assetReference;

    /// <summary>Its objects know which template they came from.</summary>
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
