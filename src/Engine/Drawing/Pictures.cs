namespace Velkora.Engine.Drawing;

/// <summary>The pictures of the game's own art, by their place in it without the ending: "icons/gear".</summary>
public sealed class Pictures
{
    readonly ContentFiles content = Runtime.Current.Content;
    readonly Dictionary<string, Picture> found = [];

    /// <summary>A picture is read when it is first measured or painted, so that naming many costs nothing.</summary>
    public Picture this[string name] => found.TryGetValue(name, out var picture) ? picture
        : found[name] = new SvgPicture(content, $"art/{name}.svg");
}
