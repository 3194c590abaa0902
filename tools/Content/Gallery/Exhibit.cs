using System.Reflection;

namespace Velkora.Content.Gallery;

/// <summary>Something to look at in the gallery: a screen or a popup in one of its states.</summary>
sealed record Exhibit(string Name, Action<Stand> Show)
{
    const BindingFlags AllStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Returns all exhibits, sorted by name.</summary>
    public static List<Exhibit> All()
    {
        List<Exhibit> all =
        [
            .. from method in typeof(Exhibit).Assembly.GetTypes().SelectMany(type => type.GetMethods(AllStatic))
               from mark in method.GetCustomAttributes<ExhibitAttribute>()
               orderby mark.Name
               select new Exhibit(mark.Name, stand => Call(method, [stand, .. mark.Values])),
        ];
        if (all.GroupBy(exhibit => exhibit.Name).FirstOrDefault(same => same.Count() > 1) is { } twice)
            throw new InvalidOperationException($"Two exhibits are named {twice.Key}");
        return all;
    }

    /// <summary>
    /// Shows the exhibit on a stand, and passes that to a callback. Returns null, or the reason why it couldn't be shown.
    /// </summary>
    public string? Visit(LanguageSetting language, (int Width, int Height) size, Action<Stand> look)
    {
        try
        {
            using var stand = new Stand(language, size);
            stand.Show(this);
            look(stand);
            return null;
        }
        catch (Exception error) when (error is not (IOException or UnauthorizedAccessException))
        {
            return $"{Name} can't be shown: {error.Message}";
        }
    }

    static void Call(MethodInfo method, object[] arguments) =>
        method.Invoke(null, BindingFlags.DoNotWrapExceptions, binder: null, arguments, culture: null);
}
