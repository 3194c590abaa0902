using System.Reflection;
using System.Text.Json;
using Velkora.Game.Config;
using Velkora.Game.Config.Remote;
using Velkora.Services.Remote;

namespace Velkora.Content;

/// <summary>Reads the files as the game does, only less forgiving.</summary>
public static class Check
{
    public static int Run(string[] arguments)
    {
        var faults = Faults(Sources.Content).ToList();
        faults.ForEach(Console.WriteLine);
        Console.WriteLine(faults.Count == 0 ? "All is in order." : $"Faults: {faults.Count}");
        return faults.Count == 0 ? 0 : 1;
    }

    public static IEnumerable<string> Faults(ContentFiles content) =>
    [
        .. content.List("config", "*.json").SelectMany(file => InConfiguration(file, content.Text(file)).Select(fault => $"{file}: {fault}")),
        .. InRemoteValues(content).Select(fault => $"{LocalRemoteValues.File}: {fault}"),
    ];

    /// <summary>The file is named after its class, perhaps with a word before it.</summary>
    static IEnumerable<string> InConfiguration(string file, string text)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        var type = typeof(FirebaseRemote).Assembly.GetTypes().Where(type => name.EndsWith(type.Name)).MaxBy(type => type.Name.Length);
        if (type == null) return ["no class has this name"];
        try { return StrictJson.Read(text, type) is IChecked config ? config.Faults() : []; }
        catch (JsonException error) { return [error.Message]; }
    }

    /// <summary>Lets a game fetch and read them all, and listens to what it complains about.</summary>
    static IEnumerable<string> InRemoteValues(ContentFiles content)
    {
        List<string> faults = [];
        var log = new Log();
        log.Written += line => { if (line.Level == LogLevel.Warning) faults.Add(line.Text); };
        using var game = new Runtime(new() { Device = new ManualClock(), Content = content, Log = log, IsSingleThreaded = true });
        FirebaseRemote.Instance.Init();
        while (!FirebaseRemote.IsFetchSuccess && faults.Count == 0) game.Frame(HeadlessHost.Frame);
        if (faults.Count > 0) return faults;

        foreach (var getter in typeof(FirebaseRemote).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            if (getter.GetParameters().Length == 0) getter.Invoke(null, null);
        var keys = typeof(FirebaseRemote.KeyRemote).GetFields().Select(field => ((RemoteValue)field.GetValue(null)!).Key);
        return faults.Concat(LocalRemoteValues.Read(content.Text(LocalRemoteValues.File)).Keys.Except(keys).Select(key => $"there is no value {key}"));
    }
}
