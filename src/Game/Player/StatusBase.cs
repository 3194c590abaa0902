using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// What a feature keeps of the player. A new one needs its class with the fields to keep, and no more: it is read when
/// it is first asked for, and written by <see cref="Save"/> under the name of its class.
/// </summary>
public abstract class StatusBase(int unlockLevel = StatusBase.NoUnlockLevel) : I_DataSave, I_ServerData
{
    /// <summary>No player gets that far: the feature opens only when it is shown.</summary>
    public const int NoUnlockLevel = 1000000;

    /// <summary>The feature is open from this level on.</summary>
    public int unlockLevel = unlockLevel;

    /// <summary>The player has been shown that the feature is open, and so it stays, at any level.</summary>
    [field: Stored]
    public bool UnlockShowed
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) OnUnlockShowed();
            Save();
        }
    }

    public bool IsUnlocked => UnlockShowed || PlayerStatus.Instance.Level >= unlockLevel;

    public virtual void Save() => Runtime.Current.Get<RecordKeeper>().WriteLater(GetType());

    /// <summary>Puts a new one in the place of this.</summary>
    public virtual void Clear() => Runtime.Current.Get<RecordKeeper>().Renew(GetType());

    /// <summary>Listens to what concerns every feature, and makes up for what has happened before.</summary>
    public virtual void OnLoaded()
    {
        StopListening();
        if (SignInManager.Instance is { } account)
        {
            account.OnLoginSuccess.Add(OnLoginSuccess);
            if (account.IsLoggedIn) OnLoginSuccess();
        }
        UserAssistant.Instance?.OnQuitGame.Add(OnDestroy);
        if (FirebaseRemote.IsFetchSuccess) OnFirebaseFetchSuccess();
        else FirebaseRemote.OnFetchSuccess.Add(OnFirebaseFetchSuccess);
    }

    public virtual void OnReplaced() => StopListening();

    /// <summary>The game ends.</summary>
    public virtual void OnDestroy()
    {
        OnReplaced();
        Save();
    }

    public virtual void PushServer(OnHttpResponseCallback? onResponseCallback = null) => ServerDataSave.PushServerData();
    public virtual void ReadServer(Action? OnReadDone = null) { }

    /// <summary>Writes its section of the cloud save and sends that, if it may be sent now.</summary>
    /// <param name="fault">The name under which a failure is reported.</param>
    protected static void PushSection(string? fault, Action<ServerData> write)
    {
        if (ServerDataSave.CanPushServer) ErrorReporting.Guard(Push, fault);

        void Push()
        {
            write(ServerDataSave.ServerData!);
            ServerDataSave.PushServerData();
        }
    }

    /// <param name="fault">The name under which a failure is reported.</param>
    protected static void ReadSection(string? fault, Action<ServerData> read) =>
        ErrorReporting.Guard(() => read(ServerDataSave.ServerData!), fault);

    /// <summary>Sets a field, and saves if that has changed it.</summary>
    protected bool SetAndSave<T>(ref T current, T value)
    {
        if (EqualityComparer<T>.Default.Equals(current, value)) return false;
        current = value;
        Save();
        return true;
    }

    protected virtual void OnUnlockShowed() { }
    protected virtual void OnLoginSuccess() { }

    /// <summary>The remote values of this run have arrived.</summary>
    protected virtual void OnFirebaseFetchSuccess() { }

    void StopListening()
    {
        UserAssistant.Existing?.OnQuitGame.Remove(OnDestroy);
        SignInManager.Existing?.OnLoginSuccess.Remove(OnLoginSuccess);
        FirebaseRemote.OnFetchSuccess.Remove(OnFirebaseFetchSuccess);
    }
}
