using System.Reflection;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;

namespace Velkora.Game.Tests.App;

/// <summary>
/// No value may be silently lost. Only public fields are saved by default, so for all others, a record has to say whether they are stored.
/// And what players have already saved must still be read, whatever its field is called now.
/// </summary>
public sealed class StoredFieldTests
{
    static readonly Type[] types = typeof(AppScene).Assembly.GetTypes();

    [Fact]
    public void Every_field_of_a_record_that_is_not_public_is_marked_as_stored_or_not()
    {
        var records = new HashSet<Type>();
        var marked = types.Where(type => type.GetFields(FieldContracts.OwnFields).Any(field => field.IsDefined(typeof(StoredAttribute))));
        foreach (var type in Records().Concat(marked)) AddWithParts(type, records);
        Assert.Superset(new HashSet<Type> { typeof(PlayerStatus), typeof(LifeObj), typeof(SettingOptions), typeof(UserData) }, records);

        var unmarked =
            from field in records.SelectMany(record => record.GetFields(FieldContracts.OwnFields))
            where !field.IsPublic && !field.IsDefined(typeof(StoredAttribute)) && !field.IsDefined(typeof(NotStoredAttribute))
            where !field.FieldType.IsAssignableTo(typeof(IEvent)) && !field.FieldType.IsAssignableTo(typeof(Delegate)) // never stored
            select $"{field.DeclaringType!.Name}.{field.Name}";
        Assert.False(unmarked.Any(), $"Neither [Stored] nor [NotStored]: {string.Join(", ", unmarked)}");
    }

    [Fact]
    public void Everything_that_players_have_saved_is_still_read()
    {
        string[] known = File.ReadAllLines(Path.Combine(Sources.Root, "tests", "Game", "App", "SavedNames.txt"));
        string[] names = [.. Records().Where(type => !type.IsAbstract).SelectMany(type => NamesIn(type, type.Name))];
        string lost = string.Join('\n', known.Except(names));
        Assert.True(lost == "", $"""
            Players would lose what they have saved under these names:
            {lost}
            If you have renamed a field, docs/data.md shows how to keep its saved name. The class of a record can't be renamed.
            If nobody needs the value any more, delete its line from SavedNames.txt.
            """);
        string added = string.Join('\n', names.Except(known));
        Assert.True(added == "", $"Add these lines to tests/Game/App/SavedNames.txt:\n{added}");
    }

    /// <summary>Finds all records. A plain class is one if it is read as one, which only the source code shows.</summary>
    static IEnumerable<Type> Records()
    {
        var read = GameSource.All().SelectMany(file => Regex.Matches(file.Code, @"(?:DataSave|ReadData|ReadSecuredData)<(\w+)>"))
            .Select(match => match.Groups[1].Value).ToHashSet();
        return types.Where(type => type.IsAssignableTo(typeof(I_DataSave)) || read.Contains(type.Name)).Append(typeof(PendingReward));
    }

    /// <summary>Returns the path of every value that is saved with a type, such as PlayerStatus.lifeInfo.number.</summary>
    static IEnumerable<string> NamesIn(Type type, string path, params Type[] outer)
    {
        var contract = Json.Options.GetTypeInfo(type);
        if (contract.ElementType != null) return NamesIn(contract.ElementType, path, outer);
        if (contract.Kind != JsonTypeInfoKind.Object || outer.Contains(type)) return [path];
        return contract.Properties.SelectMany(field => NamesIn(field.PropertyType, $"{path}.{field.Name}", [.. outer, type]));
    }

    /// <summary>Adds a type together with everything that is saved with it: its base, and the types of its stored fields.</summary>
    static void AddWithParts(Type type, HashSet<Type> records)
    {
        foreach (var held in type.IsArray ? [type.GetElementType()!] : type.GenericTypeArguments) AddWithParts(held, records);
        bool isOurs = type.Namespace?.StartsWith("Velkora.") == true && !type.Namespace.StartsWith("Velkora.Engine");
        if (!isOurs || type.IsEnum || !records.Add(type)) return;
        if (type.BaseType != null) AddWithParts(type.BaseType, records);
        foreach (var field in type.GetFields(FieldContracts.OwnFields))
            if (field.IsPublic ? !field.IsDefined(typeof(NotStoredAttribute)) : field.IsDefined(typeof(StoredAttribute)))
                AddWithParts(field.FieldType, records);
    }
}
