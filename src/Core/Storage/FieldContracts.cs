using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Velkora.Core.Storage;

/// <summary>
/// Keeps a field that isn't public. The field behind a property goes by the property's name, with a small first letter:
/// [field: Stored] on Country keeps "country".
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;

/// <summary>
/// Leaves a public field out. On a record's other fields it says that they are left out on purpose, and on a class that no field of
/// this type is ever stored.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class NotStoredAttribute : Attribute;

/// <summary>Tells the JSON reader and writer to see the fields of a class, those of its base first, and no properties.</summary>
sealed class FieldContracts : IJsonTypeInfoResolver
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public JsonTypeInfo GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        var contract = JsonTypeInfo.CreateJsonTypeInfo(type, options);
        if (contract.Kind == JsonTypeInfoKind.None || Nullable.GetUnderlyingType(type) != null) return contract;
        if (!type.IsAbstract && !type.IsArray) contract.CreateObject = Maker(type);
        if (contract.Kind == JsonTypeInfoKind.Object) AddFields(contract, type);
        if (type.IsAssignableTo(typeof(IJsonOnDeserialized)))
            contract.OnDeserialized = read => ((IJsonOnDeserialized)read).OnDeserialized();
        return contract;
    }

    /// <summary>A class that has no constructor without parameters is made by its shortest, from empty values.</summary>
    static Func<object> Maker(Type type)
    {
        var shortest = type.GetConstructors(OwnFields).MinBy(constructor => constructor.GetParameters().Length);
        if (type.IsValueType || shortest == null) return () => Activator.CreateInstance(type, nonPublic: true)!;
        object?[] empty = [.. shortest.GetParameters().Select(parameter => parameter.ParameterType == typeof(string) ? "" : null)];
        return () => shortest.Invoke(empty);
    }

    static void AddFields(JsonTypeInfo contract, Type type)
    {
        if (type.BaseType != null) AddFields(contract, type.BaseType);
        foreach (var field in type.GetFields(OwnFields))
            if (IsStored(field)) contract.Properties.Add(Member(contract, field));
    }

    static bool IsStored(FieldInfo field) =>
        (field.IsPublic ? !field.IsDefined(typeof(NotStoredAttribute)) : field.IsDefined(typeof(StoredAttribute)))
        && !field.FieldType.IsAssignableTo(typeof(Delegate)) && !field.FieldType.IsDefined(typeof(NotStoredAttribute), inherit: true);

    /// <summary>Texts are never absent: where there is none, there is an empty one.</summary>
    static JsonPropertyInfo Member(JsonTypeInfo contract, FieldInfo field)
    {
        var member = contract.CreateJsonPropertyInfo(field.FieldType, NameOf(field));
        bool isText = field.FieldType == typeof(string);
        member.Get = isText ? owner => field.GetValue(owner) ?? "" : field.GetValue;
        member.Set = (owner, value) => field.SetValue(owner, isText ? value ?? "" : ReplaceNulls(value, field, owner));
        return member;
    }

    /// <summary>What a text gives as null stays as the constructor made it, and no list has gaps.</summary>
    static object? ReplaceNulls(object? value, FieldInfo field, object owner)
    {
        if (field.FieldType.IsValueType) return value;
        while (value is IList list && list.Contains(null))
        {
            if (list.IsFixedSize) throw new JsonException("A list has a gap.");
            list.Remove(null);
        }
        return value ?? field.GetValue(owner);
    }

    static string NameOf(FieldInfo field) =>
        field.Name.Split('<', '>') is ["", var property, _] ? char.ToLowerInvariant(property[0]) + property[1..] : field.Name;
}
