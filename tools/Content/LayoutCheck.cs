using Velkora.Content.Gallery;
using Velkora.Game;

namespace Velkora.Content;

/// <summary>Shows all that the gallery has, in every language, to see whether its texts exist and have room.</summary>
public static class LayoutCheck
{
    public static IEnumerable<string> Faults()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        foreach (var (name, show) in Exhibits.All())
        {
            var stand = new Stand(game);
            show(stand);
            foreach (var language in LocalizationManager.Translated(game.Runtime.Content))
            {
                LocalizationManager.Instance.ChangeLaguage(language);
                game.Step();
                foreach (var text in game.Runtime.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<LocalizedText>()))
                    if (FaultOf(text) is { } fault) yield return $"{TextFiles.FolderOf(language)}: {text.key} {fault} in {name}";
            }
            stand.Clear();
        }
    }

    static string? FaultOf(LocalizedText text) =>
        text.key == "" ? null
        : !LocalizationManager.Instance.HasText(text.key) ? "is missing, which stands"
        : text.Get<Label>() is { IsLegible: false } ? "has no room" : null;
}
