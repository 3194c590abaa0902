namespace Velkora.Game.Home;

/// <summary>A language to choose, under its native name. It can't be chosen if this system has no font for it.</summary>
public sealed class LanguageOption : Component
{
    public required LanguageSetting language;
    public required Cell cell;

    public static LanguageOption Build(RectTransform grid, LanguageSetting language, float textSize)
    {
        var cell = grid.AddCell((Picture?)null, 0);
        var name = cell.Plate.Rect.AddLabel("", Lettering.Plain(textSize), Place.Fill(14, 0, 14, 0));
        ShowName(name, language);
        cell.Tick.Rect.Shift = new(4, 12); // above the name
        cell.Button.IsInteractable = CanBeDrawn(language);
        if (!cell.Button.IsInteractable) cell.Object.Add(new CanvasGroup { Alpha = 0.45f });
        return cell.Object.Add(new LanguageOption { language = language, cell = cell });
    }

    public static void ShowName(Label label, LanguageSetting language) => (label.Text, label.Language) =
        CanBeDrawn(language) ? (LanguageCode.OwnName(language), LanguageCode.Of(language)) : ($"{language}", null);

    static bool CanBeDrawn(LanguageSetting language) => Fonts.CanDraw(LanguageCode.OwnName(language), LanguageCode.Of(language));
}
