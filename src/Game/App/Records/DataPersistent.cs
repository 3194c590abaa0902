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
    /// Runs a change as a transaction, such as taking a payment and handing over the goods. When this returns, either every
    /// record that the change saves and every preference that it sets is on disk, or none is. Nested calls join the outer
    /// transaction.
    /// </summary>
    /// <param name="change">
    /// The change to make. Catch exceptions from anything in it that isn't essential: an exception rolls back only the
    /// preferences, while the records stay changed and are saved with the next write.
    /// </param>
    /// <param name="undo">
    /// Called if writing to disk fails, to undo the change in memory. The preferences have already been rolled back by then,
    /// but the records are still changed and are saved with the next write.
    /// </param>
    public static void RunInTransaction(Action change, Action? undo = null) => Keeper.RunInTransaction(change, undo);

    /// <summary>
    /// Runs an action after the current transaction has been saved, or immediately if there is none. Use it to tell others, such as the
    /// backend, about a change that must be on disk first.
    /// </summary>
    public static void RunAfterCommit(Action action) => Keeper.RunAfterCommit(action);

    public static void ClearData(string name) => Store.Delete(name);

    /// <summary>Deletes every record, on disk and in memory. Each starts afresh the next time it is used.</summary>
    public static void ClearAll()
    {
        Keeper.Forget();
        Store.DeleteAll();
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
