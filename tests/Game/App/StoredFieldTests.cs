using System.Reflection;
using System.Text.RegularExpressions;

namespace Velkora.Game.Tests.App;

/// <summary>
/// Only public fields are saved by default. For all others, a record has to say whether they are stored, so that none is silently lost.
/// </summary>
public sealed class StoredFieldTests
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Type[] types = typeof(AppScene).Assembly.GetTypes();

    [Fact]
    public void Every_field_of_a_record_that_is_not_public_is_marked_as_stored_or_not()
    {
        var records = new HashSet<Type>();
        foreach (var type in Records()) AddWithParts(type, records);
        Assert.Superset(new HashSet<Type> { typeof(PlayerStatus), typeof(LifeObj), typeof(SettingOptions), typeof(UserData) }, records);

        var unmarked =
            from field in records.SelectMany(record => record.GetFields(OwnFields))
            where !field.IsPublic && !field.IsDefined(typeof(StoredAttribute)) && !field.IsDefined(typeof(NotStoredAttribute))
            where !field.FieldType.IsAssignableTo(typeof(IEvent)) && !field.FieldType.IsAssignableTo(typeof(Delegate)) // never stored
            select $"{field.DeclaringType!.Name}.{field.Name}";
        Assert.False(unmarked.Any(), $"Neither [Stored] nor [NotStored]: {string.Join(", ", unmarked)}");
    }

    /// <summary>Finds all records. A plain class is one if it is read as one, which only the source code shows.</summary>
    static IEnumerable<Type> Records()
    {
        var read = GameSource.All().SelectMany(file => Regex.Matches(file.Code, @"(?:DataSave|ReadData|ReadSecuredData)<(\w+)>"))
            .Select(match => match.Groups[1].Value).ToHashSet();
        return types.Where(type => type.IsAssignableTo(typeof(I_DataSave)) || read.Contains(type.Name)
            || type.GetFields(OwnFields).Any(field => field.IsDefined(typeof(StoredAttribute)))).Append(typeof(PendingReward));
    }

    /// <summary>Adds a type together with everything that is saved with it: its base, and the types of its stored fields.</summary>
    static void AddWithParts(Type type, HashSet<Type> records)
    {
        foreach (var held in type.IsArray ? [type.GetElementType()!] : type.GenericTypeArguments) AddWithParts(held, records);
        bool isOurs = type.Namespace?.StartsWith("Velkora.") == true && !type.Namespace.StartsWith("Velkora.Engine");
        if (!isOurs || type.IsEnum || !records.Add(type)) return;
        if (type.BaseType != null) AddWithParts(type.BaseType, records);
        foreach (var field in type.GetFields(OwnFields))
            if (field.IsPublic ? !field.IsDefined(typeof(NotStoredAttribute)) : field.IsDefined(typeof(StoredAttribute)))
                AddWithParts(field.FieldType, records);
    }
}
