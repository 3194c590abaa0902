using System.Reflection;

namespace Velkora.Game.App;

/// <summary>Finds the game's classes of a kind by the names of an enumeration, so that nobody keeps a list of them.</summary>
static class NamedBuilders<TName, TKind> where TName : struct, Enum where TKind : Component
{
    /// <summary>Each name that such a class bears, with the static method Build of that class.</summary>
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
