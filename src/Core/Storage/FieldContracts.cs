using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Velkora.Core.Storage;

/// <summary>
/// Includes a non-public field in JSON. The backing field of a property is stored under the property's name with a lower-case
/// first letter: [field: Stored] on Country is stored as "country".
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;

/// <summary>
/// Excludes a public field from JSON. On a non-public field of a record, it says that the field is left out on purpose. On a class, it
/// excludes every field of that type.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class NotStoredAttribute : Attribute;

/// <summary>Makes the JSON serialiser use the fields of a class, those of its base class first, and no properties.</summary>
sealed class FieldContracts : IJsonTypeInfoResolver
{
    internal const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public JsonTypeInfo GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        var contract = JsonTypeInfo.CreateJsonTypeInfo(type, options);
        if (contract.Kind == JsonTypeInfoKind.None || Nullable.GetUnderlyingType(type) != null) return contract;
        if (!type.IsAbstract && !type.IsArray) contract.CreateObject = Factory(type);
        if (contract.Kind == JsonTypeInfoKind.Object) AddFields(contract, type);
        if (type.IsAssignableTo(typeof(IJsonOnDeserialized)))
            contract.OnDeserialized = read => ((IJsonOnDeserialized)read).OnDeserialized();
        return contract;
    }

    /// <summary>
    /// Returns a function that creates an object. A class without a parameterless
    /// constructor is created with its shortest one, from empty values.
    /// </summary>
    static Func<object> Factory(Type type)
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

    /// <summary>Describes a field to the serialiser. Strings are never null: an empty one is used instead.</summary>
    static JsonPropertyInfo Member(JsonTypeInfo contract, FieldInfo field)
    {
        var member = contract.CreateJsonPropertyInfo(field.FieldType, NameOf(field));
        bool isText = field.FieldType == typeof(string);
        member.Get = isText ? owner => field.GetValue(owner) ?? "" : field.GetValue;
        member.Set = (owner, value) => field.SetValue(owner, isText ? value ?? "" : ReplaceNulls(value, field, owner));
        return member;
    }

    /// <summary>
    /// Replaces null with the value from the constructor, and removes null items from lists. Arrays that contain any are refused.
    /// </summary>
    static object? ReplaceNulls(object? value, FieldInfo field, object owner)
    {
        if (field.FieldType.IsValueType) return value;
        while (value is IList list && list.Contains(null))
        {
            if (list.IsFixedSize) throw new JsonException("A list contains null.");
            list.Remove(null);
        }
        return value ?? field.GetValue(owner);
    }

    static string NameOf(FieldInfo field) =>
        field.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name
        ?? (field.Name.Split('<', '>') is ["", var property, _] ? char.ToLowerInvariant(property[0]) + property[1..] : field.Name);
}
