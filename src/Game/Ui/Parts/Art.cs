namespace Velkora.Game.Ui;

public static class Art
{
    /// <summary>Returns the picture with this name. A name without a folder is one of the icons.</summary>
    public static Picture Find(string name) => Runtime.Current.Get<Pictures>()[name.Contains('/') ? name : $"icons/{name}"];

    /// <summary>Loads the picture that a reference points to. It stays loaded until the scene ends.</summary>
    public static Picture? Load(AssetReference<Picture> reference)
    {
        var picture = AddressableUtil.LoadAsset(reference);
        AddressableCleaner.Existing?.Add(reference);
        return picture;
    }
}
