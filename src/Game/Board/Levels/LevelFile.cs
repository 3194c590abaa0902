namespace Velkora.Game.Board;

/// <summary>
/// Loads levels. The shapes of a level are built once, but the rest is read again for each attempt, because playing changes it.
/// </summary>
public static class LevelFile
{
    public static Template Load(string file)
    {
        byte[] text = Runtime.Current.Content.Bytes(file);
        var toy = Read(file, text);
        return new(file, () => LevelModel.Build(toy, Json.Read<LevelData>(text)));
    }

    /// <summary>Reads and builds the shapes of a level. Any error names the file.</summary>
    static Toy Read(string file, byte[] text)
    {
        try
        {
            var level = Json.Read<LevelData>(text);
            return LevelLimits.Faults(level).FirstOrDefault() is { } fault ? throw new InvalidDataException(fault) : level.model.Build();
        }
        catch (Exception error) { throw new InvalidDataException($"{file}: {error.Message}", error); }
    }
}
