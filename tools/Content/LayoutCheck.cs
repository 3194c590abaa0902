using Velkora.Content.Gallery;

namespace Velkora.Content;

/// <summary>Shows all that the gallery has, in every language, to see whether its texts exist and have room.</summary>
public static class LayoutCheck
{
    public static List<string> Faults()
    {
        var faults = new List<string>();
        HashSet<PopupID> known = [], shown = [];
        foreach (var exhibit in Exhibit.All())
        {
            using var stand = new Stand(LanguageSetting.English, (540, 960));
            stand.Show(exhibit);
            known.UnionWith(PopupManager.Instance!.popupTemplateRefs.Select(reference => reference.id));
            shown.UnionWith(PopupManager.Instance.popupStacks.Select(popup => popup.id));
            faults.AddRange(InAllLanguages(stand.Game).Select(fault => $"{fault} in {exhibit.Name}"));
        }
        return [.. faults, .. known.Except(shown).Select(popup => $"No exhibit of the gallery shows the {popup}")];
    }

    static IEnumerable<string> InAllLanguages(RunningGame game)
    {
        foreach (var language in LocalizationManager.Translated(game.Runtime.Content))
        {
            LocalizationManager.Instance.ChangeLaguage(language);
            game.Host.Step(0);
            foreach (var text in game.Texts())
                if (FaultOf(text) is { } fault) yield return $"{TextFiles.FolderOf(language)}: {text.key} {fault}";
        }
    }

    static string? FaultOf(LocalizedText text) =>
        text.key == "" ? null
        : !LocalizationManager.Instance.HasText(text.key) ? "is missing, which stands"
        : text.Get<Label>() is { IsLegible: false } ? "has no room" : null;
}
