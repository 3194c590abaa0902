using SkiaSharp;

namespace Velkora.Game.App;

/// <summary>Reads and writes records by their names.</summary>
public static class DataPersistent
{
    static RecordKeeper Keeper => Runtime.Current.Get<RecordKeeper>();
    static RecordStore Store => Runtime.Current.Records;

    /// <summary>Null when there is no readable record, unless a new one is to take its place.</summary>
    public static T? ReadSecuredData<T>(string name, bool createNew = false) where T : class, new() => Keeper.Read<T>(name, createNew);

    /// <summary>Writes the record when its turn comes, as it is then.</summary>
    public static void WriteSecuredData(string name, object data) => Keeper.WriteLater(name, data);

    /// <summary>The same as <see cref="ReadSecuredData"/>. Only the ways to write differ.</summary>
    public static T? ReadData<T>(string name, bool createNew = false) where T : class, new() => Keeper.Read<T>(name, createNew);

    /// <summary>Writes the record now.</summary>
    public static void SaveData(string name, object data)
    {
        try { Keeper.Write(name, data); }
        catch (Exception error) { Runtime.Current.Log.Error($"Saving {name} fail!{error.Message}", error); }
    }

    /// <summary>
    /// Keeps what belongs together, like a price and its goods: every record that the change saves and every preference that
    /// it sets is on disk when this returns, or none. Within another such change it is a part of that one.
    /// </summary>
    /// <param name="change">
    /// Guard in it whatever may fail and isn't the heart of it: an exception takes back the preferences alone, while the records stay
    /// changed and go with the next write.
    /// </param>
    /// <param name="undo">
    /// Called when the disk refuses. The preferences are then as before, while the records stay changed and go with the next write.
    /// </param>
    public static void RunInTransaction(Action change, Action? undo = null) => Keeper.RunInTransaction(change, undo);

    /// <summary>Tells the world of a change only once it is on disk: at once, or after <see cref="RunInTransaction"/> has kept it.</summary>
    public static void RunAfterCommit(Action action) => Keeper.RunAfterCommit(action);

    public static void ClearData(string name) => Store.Delete(name);

    /// <summary>Forgets every record, on disk and in use: each begins anew when it is next asked for.</summary>
    public static void ClearAll()
    {
        Keeper.Forget();
        Store.DeleteAll();
    }

    public static void SaveTexture2D(string name, SKImage texture) => Store.Write(name, texture.Encode().ToArray());

    /// <summary>Null when there is no readable picture.</summary>
    public static SKImage? ReadTexture2D(string name, int width, int height)
    {
        using var stored = Store.Read(name, out byte[] bytes) ? SKImage.FromEncodedData(bytes) : null;
        if (stored == null) return null;
        using var fitted = new SKBitmap(width, height);
        stored.ScalePixels(fitted.PeekPixels(), new SKSamplingOptions(SKCubicResampler.Mitchell));
        return SKImage.FromBitmap(fitted);
    }
}
