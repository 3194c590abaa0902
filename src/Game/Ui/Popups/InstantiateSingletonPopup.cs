namespace Velkora.Game.Ui;

/// <summary>A popup of which there is one. Its class bears the name under which <see cref="PopupManager"/> knows it.</summary>
public abstract class InstantiateSingletonPopup<T> : BasePopup where T : InstantiateSingletonPopup<T>
{
    /// <summary>
    /// Open or not, once it was made it stays this one. Null when nobody can make it. The first reading makes it and puts it on
    /// the screen, so questions go to <see cref="Existing"/>.
    /// </summary>
    public static T? Instance
    {
        get
        {
            if (Existing == null && Enum.TryParse<PopupID>(typeof(T).Name, out var id)) PopupManager.CreateNewInstance<T>(id);
            return Existing;
        }
    }

    /// <summary>The one that was made already, shown or not: nothing is made and nothing shown.</summary>
    public static T? Existing
    {
        get => Runtime.Current.Get<InstanceSlot>().Holder is { IsDestroyed: false } holder ? holder : null;
        private set => Runtime.Current.Get<InstanceSlot>().Holder = value;
    }

    /// <summary>It exists, shown or not.</summary>
    public static bool IsShowing() => Existing != null;

    /// <summary>Gets one ready to be shown that the manager has no name for.</summary>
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
