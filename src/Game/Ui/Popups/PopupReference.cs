namespace Velkora.Game.Ui;

/// <summary>A popup that <see cref="PopupManager"/> can create, with its template.</summary>
public sealed class PopupReference
{
    public PopupID id;
    public AssetReference<Template> asset = new();

    /// <summary>Whether the popup is built ahead of its first use.</summary>
    public bool preload;

    /// <summary>
    /// Whether only the menu, or only the game scene, shows the popup. This is just information for people who look through the list.
    /// </summary>
    public bool menuOnly, gameOnly;

    public bool IsMatch(string searchString) => $"{id}".Contains(searchString, StringComparison.OrdinalIgnoreCase);

    /// <summary>Sorts popups that are built ahead before all others.</summary>
    public sealed class ItemComparer : IComparer<PopupReference>
    {
        public int Compare(PopupReference? x, PopupReference? y) => (y?.preload ?? false).CompareTo(x?.preload ?? false);
    }
}
