using Velkora.Content.Gallery;

namespace Velkora.Content;

/// <summary>Goes through all exhibits of the gallery, without drawing them, to check that their texts exist and fit.</summary>
public static class LayoutCheck
{
    /// <param name="languages">The languages to check besides English.</param>
    public static IEnumerable<string> Faults(IReadOnlyList<LanguageSetting> languages)
    {
        var found = new List<(string Fault, string Exhibit)>();
        HashSet<PopupID> known = [], shown = [];
        foreach (var exhibit in Exhibit.All())
            if (exhibit.Visit(LanguageSetting.English, (540, 960), stand => LookAt(exhibit, stand)) is { } problem) yield return problem;
        foreach (string fault in found.DistinctBy(each => each.Fault).Select(each => $"{each.Fault}, in {each.Exhibit}").Order())
            yield return fault;
        foreach (var popup in known.Except(shown)) yield return $"The gallery has no exhibit of {popup}";

        void LookAt(Exhibit exhibit, Stand stand)
        {
            known.UnionWith(PopupManager.Instance!.popupTemplateRefs.Select(reference => reference.id));
            shown.UnionWith(PopupManager.Instance.popupStacks.Select(popup => popup.id));
            found.AddRange(FaultsIn(stand.Game, languages).Select(fault => (fault, exhibit.Name)));
        }
    }

    /// <summary>Checks the current screen in English, then in each of the languages.</summary>
    public static IEnumerable<string> FaultsIn(RunningGame game, IEnumerable<LanguageSetting> languages)
    {
        var places = TextPlace.All(game.Runtime);
        foreach (var language in languages.Prepend(LanguageSetting.English).Distinct())
        {
            LocalizationManager.Instance.ChangeLaguage(language);
            game.Host.Step(0);
            var texts = game.Texts().ToList();
            var faults = texts.Select(FaultOf)
                .Concat(places.Select(place => place.Fault()))
                .Concat(texts.SelectMany(text => FaultsOfAlternatives(text, places)));
            foreach (string fault in faults.OfType<string>()) yield return $"{TextFiles.FolderOf(language)}: {fault}";
        }
    }

    static List<string?> FaultsOfAlternatives(LocalizedText text, List<TextPlace> places)
    {
        string own = text.key;
        var faults = new List<string?>();
        foreach (string alternative in SharedPlaces.AlternativesTo(own))
        {
            Show(alternative);
            faults.Add(FaultOf(text) ?? places.Find(place => place.Label.Object == text.Object)?.Fault());
        }
        if (text.key != own) Show(own);
        return faults;

        void Show(string key)
        {
            text.Show(key, text.replaceValueFirst, text.replaceValueSecond);
            text.Runtime.Canvases.LayOut();
        }
    }

    static string? FaultOf(LocalizedText text) =>
        text.key == "" ? null
        : !LocalizationManager.Instance.HasText(text.key) ? $"{text.key} is missing"
        : text.Get<Label>() is { IsLegible: false } || text.Get<TextField>() is { IsHintLegible: false } ? $"{text.key} doesn't fit"
        : text.Get<Label>() is { SplitsAWord: true } ? $"{text.key} has a word that is too long for its line"
        : null;
}
