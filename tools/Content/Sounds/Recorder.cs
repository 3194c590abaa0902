namespace Velkora.Content.Sounds;

/// <summary>Renders all sounds and music from their descriptions into the files that the game ships.</summary>
public static class Recorder
{
    /// <summary>Renders everything or, if there are arguments, only the sounds whose names begin with one of them.</summary>
    public static int Run(string[] names)
    {
        var effects = Effects.All.Where(effect => IsWanted(effect.Name)).ToList();
        var pieces = Music.All.Where(piece => IsWanted(piece.Name)).ToList();
        if (effects.Count + pieces.Count == 0) throw new ArgumentException("There is no sound with this name.");
        foreach (var effect in effects) Write($"effects/{effect.Name}", effect.Record(), 64000);
        Parallel.ForEach(pieces, piece => Write($"music/{piece.Name}", piece.Record(), 56000));
        return 0;

        bool IsWanted(string name) => names.Length == 0 || names.Any(name.StartsWith);
    }

    static void Write(string name, Tape tape, int bitsPerSecond)
    {
        string file = Path.Combine(Sources.Content.Folder, "sounds", $"{name}.ogg");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var stream = File.Create(file);
        OpusWriter.Write(stream, tape.ToSamples(), channels: 2, bitsPerSecond);
        Console.WriteLine($"{name,-32} {tape.Seconds,6:0.00} s, peak {Loudness.Peak(tape),5:0.0} dB, {stream.Length / 1024,5:0} KB");
    }
}
