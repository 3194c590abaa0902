namespace Velkora.Game.Ui;

/// <summary>
/// Creates popups by their IDs and knows which are open, for as long as the game runs. This file covers creating them and waiting
/// for a free screen; PopupManager.Layers.cs covers their z-order.
/// </summary>
public sealed partial class PopupManager : Singleton<PopupManager>
{
    readonly Dictionary<PopupID, SceneObject> singletonPopups = [];
    readonly Dictionary<PopupID, ObjectPool> pools = [];
    readonly List<PopupID> waitPopups = [];
    bool preloaded;

    /// <summary>All popups there are. If an ID occurs twice, its first entry counts.</summary>
    public required List<PopupReference> popupTemplateRefs;

    /// <summary>The parent of all popups and of the dim layer.</summary>
    public required RectTransform parent;

    /// <summary>The parent of parked popups, which were created to be shown later.</summary>
    public required RectTransform hiddenPopupTrans;

    public int CurrentPopupNumber => popupStacks.Count;

    public bool IsPopupShowed(PopupID popupID) => popupStacks.Exists(popup => popup.id == popupID);

    /// <summary>
    /// Returns a popup, ready for its own show method. If that doesn't show it within the same frame, the popup is removed again.
    /// A popup that can exist only once is returned again while it is in use. Returns null for an unknown ID.
    /// </summary>
    /// <param name="dim">Whether the popup dims whatever is behind it.</param>
    /// <param name="hideInstance">Whether the popup is parked, inactive, to be shown later.</param>
    public static T? CreateNewInstance<T>(PopupID popupID, bool dim = true, bool hideInstance = false) where T : BasePopup
    {
        if (Instance is not { } manager) return null;
        manager.usingDefaultTransparent = dim;
        var made = manager.CheckInstancePopupPrebab<T>(popupID, hideInstance);
        if (made != null && !hideInstance) manager.transparent.Object.Active = true;
        return made;
    }

    public void AddSingletonPopup(BasePopup popup) => singletonPopups.TryAdd(popup.id, popup.Object);

    public void RemoveSingletonPopup(BasePopup popup) => singletonPopups.Remove(popup.id);

    /// <summary>
    /// Calls back with the ID as soon as no popup is open. If any popup is shown before that, all pending callbacks are dropped.
    /// A callback that shows no popup is called again for each other pending ID, so it has to check the ID.
    /// </summary>
    public void WaitShowPopup(PopupID popupID, Action<PopupID>? callback)
    {
        if (!waitPopups.Contains(popupID)) waitPopups.Add(popupID);
        StartRoutine(WaitForFreeScreen(popupID, callback));
    }

    /// <summary>Builds the popups marked for preloading, one per frame.</summary>
    public void Preload()
    {
        if (preloaded) return;
        preloaded = true;
        StartRoutine(PreloadAll());
    }

    /// <summary>
    /// Builds a popup now, unless that has been done before, so that showing it for the first time causes no delay. Nobody
    /// needs it yet, so a failure is only logged.
    /// </summary>
    public void Prebuild(PopupID popupID) => Runtime.Log.Guard(() =>
    {
        if (pools.ContainsKey(popupID) || popupTemplateRefs.Find(each => each.id == popupID) is not { } reference) return;
        if (AddressableUtil.LoadAsset(reference.asset) is { } template) PoolOf(reference, template).Prepare(1);
    });

    /// <summary>Builds every popup once, and destroys it again.</summary>
    public void LoadAllPopup()
    {
        foreach (var reference in popupTemplateRefs) AddressableUtil.LoadAsset(reference.asset)?.Build().DestroyNow();
    }

    /// <summary>Builds an object from a template. It lives as long as the game.</summary>
    public static T? LoadResource<T>(string name) where T : Component
    {
        if (AddressableUtil.LoadAsset(new AssetReference<Template>(name))?.Build() is not { } made) return null;
        made.Name = $"[{name}]";
        return Runtime.Current.Scenes.Persistent.Add(made).Get<T>();
    }

    T? CheckInstancePopupPrebab<T>(PopupID popupID, bool hideInstance) where T : BasePopup
    {
        var reference = popupTemplateRefs.Find(each => each.id == popupID);
        if (AddressableUtil.LoadAsset(reference?.asset) is not { } template) return null;
        bool isInUse = singletonPopups.TryGetValue(popupID, out var popup)
            && (popup.Active || popup.Transform.Parent == hiddenPopupTrans);
        if (!isInUse) popup = PoolOf(reference!, template).Spawn(parent);
        if (hideInstance)
        {
            popup!.Active = false;
            popup.Transform.SetParent(hiddenPopupTrans, keepWorld: false);
        }
        return popup!.Get<T>();
    }

    ObjectPool PoolOf(PopupReference reference, Template template) =>
        pools.TryGetValue(reference.id, out var pool) ? pool
        : pools[reference.id] = AddressableContent.NewPool(template, reference.asset);

    IEnumerator WaitForFreeScreen(PopupID popupID, Action<PopupID>? callback)
    {
        while (CurrentPopupNumber > 0) yield return null;
        callback?.Invoke(popupID);
        waitPopups.Remove(popupID);
        if (waitPopups.Count > 0) yield return WaitForFreeScreen(waitPopups[^1], callback);
    }

    IEnumerator PreloadAll()
    {
        foreach (var reference in popupTemplateRefs)
        {
            if (!reference.preload) continue;
            Prebuild(reference.id);
            yield return null;
        }
    }
}
