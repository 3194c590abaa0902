using System.Reflection;

namespace Velkora.Game.App;

/// <summary>Finds all classes of a kind that are named after a member of an enum, so that nobody has to maintain a list of them.</summary>
static class NamedBuilders<TName, TKind> where TName : struct, Enum where TKind : Component
{
    /// <summary>Every enum member that has a class of the same name, with that class's static Build method.</summary>
    public static readonly IReadOnlyList<(TName Name, Func<TKind> Build)> All =
    [
        .. from name in Enum.GetValues<TName>()
           join type in typeof(TKind).Assembly.GetTypes() on $"{name}" equals type.Name
           where type.IsSubclassOf(typeof(TKind))
           select (name, BuilderOf(type)),
    ];

    static Func<TKind> BuilderOf(Type type) =>
        type.GetMethod("Build", BindingFlags.Public | BindingFlags.Static, [])?.CreateDelegate<Func<TKind>>()
        ?? throw new MissingMethodException($"{type.Name} needs a public static method Build()");
}
