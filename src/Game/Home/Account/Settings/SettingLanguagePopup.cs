namespace Velkora.Game.Home;

/// <summary>Offers every language that has texts. However it is closed, the settings come back.</summary>
public sealed class SettingLanguagePopup : InstantiateSingletonPopup<SettingLanguagePopup>
{
    const int AlwaysInSight = 6, MostInTwoColumns = 16;
    const float Width = 768, MostHeight = 1240;

    LanguageSetting choosingLanguage;

    public required ScrollView scroll;
    public required List<LanguageOption> languageOptionList;
    public required Button btnSave;

    static LanguageSetting Stored => (LanguageSetting)LocalizationManager.Instance.GetLanguage();

    public static SettingLanguagePopup Build()
    {
        var languages = LocalizationManager.Translated(Runtime.Current.Content).FindAll(LocalizationManager.ReadyLanguages.Contains);
        var (columns, rowHeight, textSize) = languages.Count <= MostInTwoColumns ? (2, 124, 50) : (3, 100, 38);
        var frame = new Dialog("language_popup_text_title");
        var body = frame.Body.Object.Get<Column>()!;
        (body.Spacing, body.Padding) = (30, new(40, 16, 40, 58));
        var scroll = frame.Body.Add(new ScrollView());
        var grid = scroll.Content.Object.Add(new Grid
        {
            Cell = new((Width - (columns - 1) * 24) / columns, rowHeight),
            Columns = columns,
            Spacing = new(24, 30),
            Padding = new(0, 28, 0, 16),
        });
        int rows = (languages.Count + columns - 1) / columns;
        scroll.Object.Add(new Sizing { Height = Math.Min(MostHeight, rows * (rowHeight + grid.Spacing.Y) + 16) });
        return frame.Finish(new SettingLanguagePopup
        {
            scroll = scroll,
            languageOptionList = languages.ConvertAll(language => LanguageOption.Build(scroll.Content, language, textSize)),
            btnSave = frame.AddButton(ButtonLook.Green, "language_popup_button_save"),
        });
    }

    public void Show()
    {
        Show(overlay: true);
        Choose(Stored);
        Runtime.Canvases.LayOut();
        ScrollToCurrentLanguage(languageOptionList.Find(option => option.language == choosingLanguage));
    }

    public void ScrollToCurrentLanguage(LanguageOption? row)
    {
        if (row == null) return;
        var rect = (RectTransform)row.Transform;
        float depth = scroll.Content.Max.Y - rect.LocalPosition.Y - rect.Min.Y;
        float ratio = languageOptionList.IndexOf(row) < AlwaysInSight ? 0 : depth / scroll.Content.Size.Y;
        scroll.Position = new(0, 1 - Math.Clamp(ratio, 0, 1));
    }

    public void LanguageChosen(LanguageOption option) => Choose(option.language);

    public void Save()
    {
        HidePopup();
        if (choosingLanguage != Stored) LocalizationManager.Instance.ChangeLaguage(choosingLanguage);
    }

    public void HidePopup() => Hide(SettingPopup.Open);

    public override void OnCloseClick() => HidePopup();

    protected override void OnCreate()
    {
        base.OnCreate();
        btnSave.Clicked.Add(Save);
        foreach (var option in languageOptionList) option.cell.Button.Clicked.Add(() => LanguageChosen(option));
    }

    void Choose(LanguageSetting language)
    {
        choosingLanguage = language;
        foreach (var option in languageOptionList) option.cell.IsChosen = option.language == language;
    }
}
