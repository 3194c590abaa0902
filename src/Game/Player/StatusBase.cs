using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// The base of records in which a feature stores the player's data. A new record only needs its class with the fields to store. It is
/// loaded on first use, and <see cref="Save"/> writes it under the name of its class.
/// </summary>
public abstract class StatusBase(int unlockLevel = StatusBase.NoUnlockLevel) : I_DataSave, I_ServerData
{
    /// <summary>A level that no player reaches. The feature is then locked until <see cref="UnlockShowed"/> is set.</summary>
    public const int NoUnlockLevel = 1000000;

    /// <summary>The level that unlocks the feature.</summary>
    public int unlockLevel = unlockLevel;

    /// <summary>
    /// Whether the player has been told that the feature is unlocked. From then on it stays unlocked, whatever the level.
    /// </summary>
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

    /// <summary>Replaces this record with a new one.</summary>
    public virtual void Clear() => Runtime.Current.Get<RecordKeeper>().Reset(GetType());

    /// <summary>Subscribes to the events that concern every feature, and catches up on those that have already been raised.</summary>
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

    /// <summary>Called when the game closes.</summary>
    public virtual void OnDestroy()
    {
        OnReplaced();
        Save();
    }

    public virtual void PushServer(OnHttpResponseCallback? onResponseCallback = null) => ServerDataSave.PushServerData();
    public virtual void ReadServer(Action? OnReadDone = null) { }

    /// <summary>Updates the record's section of the cloud save and sends the save, if that is allowed now.</summary>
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

    /// <summary>Sets a field. If that changes its value, saves the record and returns true.</summary>
    protected bool SetAndSave<T>(ref T current, T value)
    {
        if (EqualityComparer<T>.Default.Equals(current, value)) return false;
        current = value;
        Save();
        return true;
    }

    protected virtual void OnUnlockShowed() { }
    protected virtual void OnLoginSuccess() { }

    /// <summary>Called once the remote config has arrived.</summary>
    protected virtual void OnFirebaseFetchSuccess() { }

    void StopListening()
    {
        UserAssistant.Existing?.OnQuitGame.Remove(OnDestroy);
        SignInManager.Existing?.OnLoginSuccess.Remove(OnLoginSuccess);
        FirebaseRemote.OnFetchSuccess.Remove(OnFirebaseFetchSuccess);
    }
}
