namespace Velkora.Game.Ui;

/// <summary>Where the template of a popup is found.</summary>
public sealed class PopupReference
{
    public PopupID id;
    public AssetReference<Template> asset = new();

    /// <summary>Is built ahead of its first use.</summary>
    public bool preload;

    /// <summary>The scene that alone shows it, for those who look through the list.</summary>
    public bool menuOnly, gameOnly;

    public bool IsMatch(string searchString) => $"{id}".Contains(searchString, StringComparison.OrdinalIgnoreCase);

    /// <summary>Those first that are built ahead.</summary>
    public sealed class ItemComparer : IComparer<PopupReference>
    {
        public int Compare(PopupReference? x, PopupReference? y) => (y?.preload ?? false).CompareTo(x?.preload ?? false);
    }
}
