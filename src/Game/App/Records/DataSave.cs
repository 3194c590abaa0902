namespace Velkora.Game.App;

/// <summary>The single record of a type that exists only on this device. Saving it writes it immediately.</summary>
public static class DataSave<T> where T : class, new()
{
    public static T Instance => Runtime.Current.Get<RecordKeeper>().Get<T>();

    public static void Save() => DataPersistent.SaveData(typeof(T).Name, Instance);

    public static void Clear()
    {
        Runtime.Current.Get<RecordKeeper>().Replace(new T());
        Save();
    }
}
