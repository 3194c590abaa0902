namespace Velkora.Game.Board;

/// <summary>Reads a level: its shapes once, the rest anew for each attempt, which uses it up.</summary>
public static class LevelFile
{
    public static Template Load(string file)
    {
        byte[] text = Runtime.Current.Content.Bytes(file);
        var toy = Read(file, text);
        return new(file, () => LevelModel.Build(toy, Json.Read<LevelData>(text)));
    }

    /// <summary>Whatever is wrong with a file, the error names it.</summary>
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
