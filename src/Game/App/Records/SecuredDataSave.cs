using Velkora.Protocol;

namespace Velkora.Game.App;

/// <summary>
/// The one record of a type. It is read when it is first used, and kept under the type's name. A record may derive from
/// this, or just be reached through it.
/// </summary>
public class SecuredDataSave<T> where T : class, I_DataSave, new()
{
    public static T Instance => Runtime.Current.Get<RecordKeeper>().Get<T>();

    /// <summary>The record, if somebody has used it already: nothing is read.</summary>
    public static T? Existing => Runtime.Current.Get<RecordKeeper>().Find<T>();

    /// <summary>Keeps the record as it will be when its turn to be written comes, at the latest when the game ends.</summary>
    public static void Save() => DataPersistent.WriteSecuredData(typeof(T).Name, Instance);

    /// <summary>Starts the record anew.</summary>
    public static void Clear() => Runtime.Current.Get<RecordKeeper>().Renew(typeof(T));

    public virtual void OnLoaded() { }

    /// <summary>The game ends.</summary>
    public virtual void OnDestroy() => Save();

    public virtual void OnLoginSuccess() { }
    public virtual void PushServer(OnHttpResponseCallback? onResponseCallback = null) => ServerDataSave.PushServerData();
    public virtual void ReadServer(Action? OnReadDone = null) { }
}
