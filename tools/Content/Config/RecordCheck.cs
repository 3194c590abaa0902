using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;
using Velkora.Game.Events;
using static Velkora.Game.Config.FirebaseRemote;

namespace Velkora.Content;

/// <summary>Reads a record strictly, then checks each part of it by that part's own rules. Needs a running game.</summary>
sealed class RecordCheck
{
    readonly RemoteValue[] values = [.. typeof(KeyRemote).GetFields().Select(field => field.GetValue(null)).OfType<RemoteValue>()];

    /// <summary>The type that the text of each remote key is read as.</summary>
    readonly Dictionary<string, Type> types = new()
    {
        [KeyRemote.AllAbTestData.Key] = typeof(AllDataAbTest.DataWrapper),
        [KeyRemote.AllSegmentData.Key] = typeof(AllSegment.DataWrapper),
        [KeyRemote.CollectDataBlock.Key] = typeof(int[][]),
    };

    public RecordCheck()
    {
        foreach (var field in typeof(FirebaseRemote).GetFields(BindingFlags.Instance | BindingFlags.NonPublic))
            if (field.GetValue(FirebaseRemote.Instance) is IRemoteRecord record) types[record.Key] = record.Type;
    }

    public IEnumerable<string> Faults(string text, Type type)
    {
        try { return Within(StrictJson.Read(text, type) ?? throw new JsonException("The text is empty"), ""); }
        catch (JsonException error) { return [error.Message]; }
    }

    public IEnumerable<string> FaultsOfRemote(string key, string text)
    {
        if (!values.Any(value => value.Key == key)) return [$"there is no value {key}"];
        return text != "" && types.TryGetValue(key, out var type) ? Faults(text, type).Select(fault => $"{key}: {fault}") : [];
    }

    IEnumerable<string> Within(object part, string path) =>
    [
        .. OwnFaults(part).Select(fault => WithPath(fault, path)),
        .. PartsOf(part, path).Where(inner => inner.Part != null).SelectMany(inner => Within(inner.Part!, inner.Path)),
    ];

    IEnumerable<string> OwnFaults(object part) => part switch
    {
        AllLiveOpsSchedules calendar => [.. calendar.Faults(), .. WithoutSchedule(calendar)],
        IChecked rules => rules.Faults(),
        StringPair { value: not "", key: not KeyAssignConfig.AbTestVersion } pair => InAssignment(pair),
        int[][] grid => CollectDataBlockConfig.FaultsOfGrid(Json.Write(grid)),
        AudioAssistant_SO sounds => InSounds(sounds),
        _ => [],
    };

    /// <summary>
    /// Finds events that never start because they have no schedule. The book of treasure needs one, too, though it isn't in the
    /// registry.
    /// </summary>
    static IEnumerable<string> WithoutSchedule(AllLiveOpsSchedules calendar) =>
        from needed in EventRegistry.Rows.Select(row => row.liveOpsID).Append(LiveOpsID.Book_Of_Treasure)
        where !calendar.schedules.Exists(schedule => schedule.id == needed)
        select $"s: {needed} has no schedule";

    /// <summary>Checks a value that an assignment sets, because the game silently ignores what it can't read there.</summary>
    IEnumerable<string> InAssignment(StringPair pair) => Array.Find(values, value => value.Override == pair.key) switch
    {
        null => [$"key: nothing reads {pair.key}"],
        RemoteValue<int> number when !int.TryParse(pair.value, out _) => [$"value: {number.Key} needs a whole number"],
        RemoteValue<bool> flag when !bool.TryParse(pair.value, out _) => [$"value: {flag.Key} needs true or false"],
        var value => FaultsOfRemote(value.Key, pair.value).Select(fault => $"value: {fault}"),
    };

    static IEnumerable<string> InSounds(AudioAssistant_SO sounds) =>
        from clip in sounds.sounds.SelectMany(sound => sound.clipRefs).Concat(sounds.musics.Select(track => track.trackRef))
        let file = $"sounds/{clip.key}.ogg"
        where !Runtime.Current.Content.Has(file)
        select $"there is no {file}";

    static IEnumerable<(object? Part, string Path)> PartsOf(object whole, string path)
    {
        if (whole is IList list) return list.Cast<object?>().Select((part, index) => (part, $"{path}[{index}]"));
        return whole.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => !field.FieldType.IsValueType && !field.IsDefined(typeof(NotStoredAttribute)))
            .Select(field => (field.GetValue(whole), Join(path, field.Name)));
    }

    /// <summary>Adds the path to a fault. If the fault begins with the name of a field, the path is put in front of that.</summary>
    static string WithPath(string fault, string path) =>
        Regex.IsMatch(fault, @"^\S+: ") ? $"field {Join(path, fault)}" : path == "" ? fault : $"field {path}: {fault}";

    static string Join(string path, string name) => path == "" ? name : $"{path}.{name}";
}
