using Velkora.Engine.Ui.Elements;
using Velkora.Game.App;
using Velkora.Game.App.Localization;
using Velkora.Game.Ui.Popups;

namespace Velkora.Content;

/// <summary>Opens every popup in every language, to see whether its texts exist and have room.</summary>
public static class LayoutCheck
{
    public static IEnumerable<string> Faults()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        foreach (var reference in PopupManager.Instance!.popupTemplateRefs)
        {
            var popup = PopupManager.CreateNewInstance<BasePopup>(reference.id)!;
            popup.Show();
            foreach (var language in LocalizationManager.Translated(game.Runtime.Content))
            {
                LocalizationManager.Instance.ChangeLaguage(language);
                game.Step();
                foreach (var text in popup.Object.AllBelow<LocalizedText>())
                    if (FaultOf(text) is { } fault) yield return $"{LocalizationManager.FileOf(language)}: {text.key} {fault} in {reference.id}";
            }
            popup.Kill();
        }
    }

    static string? FaultOf(LocalizedText text) =>
        text.key == "" ? null
        : !LocalizationManager.Instance.GetKeyExist(text.key) ? "is missing, which stands"
        : !text.Get<Label>()!.IsLegible ? "has no room" : null;
}
