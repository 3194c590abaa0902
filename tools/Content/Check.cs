using System.Reflection;
using System.Text.Json;
using Velkora.Content.Levels;
using Velkora.Game.Director;
using Velkora.Services.Remote;

namespace Velkora.Content;

/// <summary>Reads the files as the game does, only less forgiving.</summary>
public static class Check
{
    public static int Run(string[] arguments)
    {
        var faults = Faults(Sources.Content).Concat(LayoutCheck.Faults()).ToList();
        faults.ForEach(Console.WriteLine);
        Console.WriteLine(faults.Count == 0 ? "All is in order." : $"Faults: {faults.Count}");
        return faults.Count == 0 ? 0 : 1;
    }

    public static IEnumerable<string> Faults(ContentFiles content) =>
    [
        .. content.List("config", "*.json").SelectMany(file => InConfiguration(file, content).Select(fault => $"{file}: {fault}")),
        .. TextCheck.Faults(content),
        .. Enum.GetValues<LevelSource>().Select(LevelFileManager.LevelPath).Distinct().SelectMany(set => content.List(set, "*.json"))
            .SelectMany(file => LevelCheck.Faults(content.Text(file), isFirst: file == Shelf.FileOf(1))
                .Select(fault => $"{file}: {fault}")),
        .. Shelf.Gaps(content),
        .. InRemoteValues(content).Select(fault => $"{LocalRemoteValues.File}: {fault}"),
    ];

    /// <summary>The file is named after its class, perhaps with a word before it or without the class's "_SO".</summary>
    static IEnumerable<string> InConfiguration(string file, ContentFiles content)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        var type = name == DataSetter.File ? typeof(DataSetter) : typeof(FirebaseRemote).Assembly.GetTypes()
            .Where(type => name.EndsWith(type.Name) || type.Name == $"{name}_SO").MaxBy(type => type.Name.Length);
        if (type == null) return ["no class has this name"];
        try
        {
            return StrictJson.Read(content.Text(file), type) switch
            {
                IChecked config => config.Faults(),
                AudioAssistant_SO sounds => InSounds(sounds, content),
                _ => [],
            };
        }
        catch (JsonException error) { return [error.Message]; }
    }

    static IEnumerable<string> InSounds(AudioAssistant_SO sounds, ContentFiles content) =>
        from clip in sounds.sounds.SelectMany(sound => sound.clipRefs).Concat(sounds.musics.Select(track => track.trackRef))
        let file = $"sounds/{clip.key}.ogg"
        where !content.Has(file)
        select $"there is no {file}";

    /// <summary>Lets a game fetch and read them all, and listens to what it complains about.</summary>
    static IEnumerable<string> InRemoteValues(ContentFiles content)
    {
        using var game = new HeadlessHost(content: content.Folder);
        FirebaseRemote.Instance.Init();
        game.Run(0.2f);
        foreach (var getter in typeof(FirebaseRemote).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            if (getter.GetParameters().Length == 0) getter.Invoke(null, null);
        var complaints = game.Lines.Where(line => line.Level >= LogLevel.Warning).Select(line => line.Text).ToList();
        if (!FirebaseRemote.IsFetchSuccess) return complaints;

        var keys = typeof(FirebaseRemote.KeyRemote).GetFields().Select(field => ((RemoteValue)field.GetValue(null)!).Key);
        var sent = LocalRemoteValues.Read(content.Text(LocalRemoteValues.File)).Keys;
        return complaints.Concat(sent.Except(keys).Select(key => $"there is no value {key}"));
    }
}
