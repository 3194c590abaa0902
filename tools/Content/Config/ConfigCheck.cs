using System.Reflection;
using System.Text.Json;
using Velkora.Game.Director;
using Velkora.Services.Remote;

namespace Velkora.Content;

/// <summary>Finds faults in the configuration files and the remote values.</summary>
public static class ConfigCheck
{
    /// <summary>The files that every level needs in order to play as intended.</summary>
    static readonly string[] tables = [nameof(DifficultyWithSegmentConfig), nameof(BoosterSaveConfig), nameof(SegmentConfig)];

    public static List<string> Faults(ContentFiles content)
    {
        using var game = new HeadlessHost(content: content.Folder);
        var records = new RecordCheck();
        return
        [
            .. tables.Select(table => $"config/{table}.json").Where(file => !content.Has(file)).Select(file => $"{file}: it is missing"),
            .. content.List("config", "*.json").SelectMany(file => InFile(file, records).Select(fault => $"{file}: {fault}")),
            .. InRemoteValues(game, records).Select(fault => $"{LocalRemoteValues.File}: {fault}"),
        ];
    }

    /// <summary>Checks a file against the class it is named after. The name may have a prefix, or lack the class's "_SO".</summary>
    static IEnumerable<string> InFile(string file, RecordCheck records)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        var type = name == DataSetter.File ? typeof(DataSetter) : typeof(FirebaseRemote).Assembly.GetTypes()
            .Where(type => name.EndsWith(type.Name) || type.Name == $"{name}_SO").MaxBy(type => type.Name.Length);
        return type == null ? ["no class has this name"] : records.Faults(Runtime.Current.Content.Text(file), type);
    }

    static List<string> InRemoteValues(HeadlessHost game, RecordCheck records)
    {
        Dictionary<string, string> sent;
        try { sent = LocalRemoteValues.Read(game.Runtime.Content.Text(LocalRemoteValues.File)); }
        catch (JsonException error) { return [error.Message]; }

        var faults = sent.ToDictionary(value => value.Key, value => records.FaultsOfRemote(value.Key, value.Value).ToList());
        var sound = sent.Where(value => faults[value.Key].Count == 0).ToDictionary();
        return [.. faults.Values.SelectMany(found => found), .. Complaints(game, sound)];
    }

    /// <summary>Lets the game fetch and read all the values, and returns the warnings and errors that it logs.</summary>
    static IEnumerable<string> Complaints(HeadlessHost game, Dictionary<string, string> values)
    {
        int before = game.Lines.Count;
        ExternalServices.Instance.RemoteValues = new LocalRemoteValues { Server = () => values };
        FirebaseRemote.Instance.Init();
        game.Run(0.2f);
        foreach (var getter in typeof(FirebaseRemote).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            if (getter.GetParameters().Length == 0) getter.Invoke(null, null);
        return game.Lines.Skip(before).Where(line => line.Level >= LogLevel.Warning).Select(line => line.Text);
    }
}
