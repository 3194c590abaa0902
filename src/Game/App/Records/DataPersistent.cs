using SkiaSharp;

namespace Velkora.Game.App;

/// <summary>Reads and writes records by name.</summary>
public static class DataPersistent
{
    static RecordKeeper Keeper => Runtime.Current.Get<RecordKeeper>();
    static RecordStore Store => Runtime.Current.Records;

    /// <summary>
    /// Reads a record. If there is no readable one, returns a new one or null, depending on <paramref name="createNew"/>.
    /// </summary>
    public static T? ReadSecuredData<T>(string name, bool createNew = false) where T : class, new() => Keeper.Read<T>(name, createNew);

    /// <summary>Queues the record for writing. It is saved in whatever state it has by then.</summary>
    public static void WriteSecuredData(string name, object data) => Keeper.WriteLater(name, data);

    /// <summary>The same as <see cref="ReadSecuredData"/>. Only the matching write methods differ.</summary>
    public static T? ReadData<T>(string name, bool createNew = false) where T : class, new() => Keeper.Read<T>(name, createNew);

    /// <summary>Writes the record immediately.</summary>
    public static void SaveData(string name, object data)
    {
        try { Keeper.Write(name, data); }
        catch (Exception error) { Runtime.Current.Log.Error($"Saving {name} fail!{error.Message}", error); }
    }

    /// <summary>
    /// Runs a change as a transaction, such as taking a payment and handing over the goods. When this returns, everything that the
    /// change did to records and preferences is on disk, unless the disk refused it. If it throws an exception, all of that is undone,
    /// in memory too, and the exception is rethrown.
    /// </summary>
    /// <remarks>
    /// What the disk refuses stays in memory, and is written completely as soon as possible. A nested transaction is written with the
    /// outer one, which can catch its exception and carry on without it.
    /// </remarks>
    public static void RunInTransaction(Action change) => Keeper.RunInTransaction(change);

    /// <summary>
    /// Runs an action after the current transaction, or immediately if there is none. Use it to tell others about a change that can still
    /// be undone. If it is undone, the action doesn't run. If only the disk refuses it, the action does.
    /// </summary>
    public static void RunAfterCommit(Action action) => Keeper.RunAfterCommit(action);

    public static void ClearData(string name) => Store.Delete(name);

    /// <summary>Deletes every record, on disk and in memory. Each starts afresh the next time it is used.</summary>
    public static void ClearAll()
    {
        Store.DeleteAll(); // first, so that the current records stay in use if this throws
        Keeper.Forget();
    }

    public static void SaveTexture2D(string name, SKImage texture) => Store.Write(name, texture.Encode().ToArray());

    /// <summary>Returns null if there is no readable picture.</summary>
    public static SKImage? ReadTexture2D(string name, int width, int height)
    {
        using var stored = Store.Read(name, out byte[] bytes) ? SKImage.FromEncodedData(bytes) : null;
        if (stored == null) return null;
        using var fitted = new SKBitmap(width, height);
        stored.ScalePixels(fitted.PeekPixels(), new SKSamplingOptions(SKCubicResampler.Mitchell));
        return SKImage.FromBitmap(fitted);
    }
}
