namespace Velkora.Game.Ui;

/// <summary>
/// Hands out the popups by their names and knows which are open, from the first scene to the end of the game. Here is how they
/// are made and what they wait for; how they lie on each other is told in the file of the layers.
/// </summary>
public sealed partial class PopupManager : Singleton<PopupManager>
{
    readonly Dictionary<PopupID, SceneObject> singletonPopups = [];
    readonly Dictionary<PopupID, ObjectPool> pools = [];
    readonly List<PopupID> waitPopups = [];
    bool preloaded;

    /// <summary>All popups that there are. The first entry of a name counts.</summary>
    public required List<PopupReference> popupTemplateRefs;

    /// <summary>Where popups lie, the dark layer among them.</summary>
    public required RectTransform parent;

    /// <summary>Where those are parked that were made to be shown later.</summary>
    public required RectTransform hiddenPopupTrans;

    public int CurrentPopupNumber => popupStacks.Count;

    public bool IsPopupShowed(PopupID popupID) => popupStacks.Exists(popup => popup.id == popupID);

    /// <summary>
    /// A popup, ready for its own show method. Unless that shows it in the same frame, it is put away again. One that exists once
    /// and is in use already is that one. Null when nobody knows the name.
    /// </summary>
    /// <param name="dim">Whether it darkens what lies behind it.</param>
    /// <param name="hideInstance">Parks it, switched off.</param>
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
    /// Calls with the name as soon as no popup is open. Whatever popup is shown before that ends the waiting of all who wait.
    /// A callback that shows no popup is called again with each other name that waits, so it has to check the name.
    /// </summary>
    public void WaitShowPopup(PopupID popupID, Action<PopupID>? callback)
    {
        if (!waitPopups.Contains(popupID)) waitPopups.Add(popupID);
        StartRoutine(WaitForFreeScreen(popupID, callback));
    }

    /// <summary>Builds those popups ahead that ask for it, one a frame.</summary>
    public void Preload()
    {
        if (preloaded) return;
        preloaded = true;
        StartRoutine(PreloadAll());
    }

    /// <summary>
    /// Builds a popup now, unless that was done before, so that its first showing holds nothing up. Nobody needs it yet, so a failure
    /// is only reported.
    /// </summary>
    public void Prebuild(PopupID popupID) => Runtime.Log.Guard(() =>
    {
        if (pools.ContainsKey(popupID) || popupTemplateRefs.Find(each => each.id == popupID) is not { } reference) return;
        if (AddressableUtil.LoadAsset(reference.asset) is { } template) PoolOf(reference, template).Prepare(1);
    });

    /// <summary>Builds every popup once, and lets go of it.</summary>
    public void LoadAllPopup()
    {
        foreach (var reference in popupTemplateRefs) AddressableUtil.LoadAsset(reference.asset)?.Build().DestroyNow();
    }

    /// <summary>Makes something of a template that lives as long as the game.</summary>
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
