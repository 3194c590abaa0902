namespace Velkora.Game.Ui;

/// <summary>A popup that exists only once. If it has a <see cref="PopupID"/>, its class has the same name.</summary>
public abstract class InstantiateSingletonPopup<T> : BasePopup where T : InstantiateSingletonPopup<T>
{
    /// <summary>
    /// The only instance, open or not, or null if nothing can build it. The first access builds it and puts it on the screen, so
    /// use <see cref="Existing"/> just to ask about it.
    /// </summary>
    public static T? Instance
    {
        get
        {
            if (Existing == null && Enum.TryParse<PopupID>(typeof(T).Name, out var id)) PopupManager.CreateNewInstance<T>(id);
            return Existing;
        }
    }

    /// <summary>The instance if it has already been built, open or not. This never builds or shows anything.</summary>
    public static T? Existing
    {
        get => Runtime.Current.Get<InstanceSlot>().Holder is { IsDestroyed: false } holder ? holder : null;
        private set => Runtime.Current.Get<InstanceSlot>().Holder = value;
    }

    /// <summary>Returns whether the popup exists, open or not.</summary>
    public static bool IsShowing() => Existing != null;

    /// <summary>Returns a popup that has no <see cref="PopupID"/>, ready to be shown.</summary>
    protected static T GetOrBuild(Func<T> build)
    {
        var popup = Existing ?? build();
        popup.Transform.SetParent(PopupManager.Instance!.parent, keepWorld: false);
        popup.Object.Active = true;
        return popup;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Existing != null && Existing != this)
        {
            Runtime.Log.Error($"{Name} is being destroyed because a singelton reference was already set!");
            Destroy();
            return;
        }
        Existing = (T)this;
        PopupManager.Instance!.AddSingletonPopup(this);
    }

    protected override void OnDestroy()
    {
        if (Existing == this)
        {
            PopupManager.Existing?.RemoveSingletonPopup(this);
            Existing = null;
        }
        base.OnDestroy();
    }

    sealed class InstanceSlot { public T? Holder; }
}
