using Velkora.Protocol;

namespace Velkora.Game.App;

/// <summary>
/// The single record of a type. It is read on first use, and saved under the type's name. A record can derive from this class,
/// or just be accessed through it.
/// </summary>
public class SecuredDataSave<T> where T : class, I_DataSave, new()
{
    public static T Instance => Runtime.Current.Get<RecordKeeper>().Get<T>();

    /// <summary>The record if it is already in use, otherwise null. Never reads from disk.</summary>
    public static T? Existing => Runtime.Current.Get<RecordKeeper>().Find<T>();

    /// <summary>Queues the record for writing. It is saved in whatever state it has by then, at the latest when the game ends.</summary>
    public static void Save() => DataPersistent.WriteSecuredData(typeof(T).Name, Instance);

    /// <summary>Replaces the record with a new one.</summary>
    public static void Clear() => Runtime.Current.Get<RecordKeeper>().Reset(typeof(T));

    public virtual void OnLoaded() { }

    /// <summary>Called when the game ends.</summary>
    public virtual void OnDestroy() => Save();

    public virtual void OnLoginSuccess() { }
    public virtual void PushServer(OnHttpResponseCallback? onResponseCallback = null) => ServerDataSave.PushServerData();
    public virtual void ReadServer(Action? OnReadDone = null) { }
}
