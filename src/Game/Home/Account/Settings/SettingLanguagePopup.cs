namespace Velkora.Game.Home;

/// <summary>Lets the player choose between all translated languages. However it is closed, the settings open again.</summary>
public sealed class SettingLanguagePopup : InstantiateSingletonPopup<SettingLanguagePopup>
{
    const int AlwaysVisible = 6, Columns = 3;
    const float Width = 768, MaxHeight = 1248, RowHeight = 96, TextSize = 38;

    LanguageSetting choosingLanguage;

    public required ScrollView scroll;
    public required List<LanguageOption> languageOptionList;
    public required Button btnSave;

    static LanguageSetting Stored => (LanguageSetting)LocalizationManager.Instance.GetLanguage();

    public static SettingLanguagePopup Build()
    {
        var languages = LocalizationManager.Translated(Runtime.Current.Content).FindAll(LocalizationManager.ReadyLanguages.Contains);
        var frame = new Dialog("language_popup_text_title");
        var body = frame.Body.Object.Get<Column>()!;
        (body.Spacing, body.Padding) = (30, new(40, 8, 40, 58));
        var scroll = frame.Body.Add(new ScrollView());
        var grid = scroll.Content.Object.Add(new Grid
        {
            Cell = new((Width - (Columns - 1) * 24) / Columns, RowHeight),
            Columns = Columns,
            Spacing = new(24, 26),
            Padding = new(0, 36, 0, 16), // the tick of the first row sticks out
        });
        int rows = (languages.Count + Columns - 1) / Columns;
        scroll.Object.Add(new Sizing { Height = Math.Min(MaxHeight, rows * (RowHeight + grid.Spacing.Y) + 26) });
        return frame.Finish(new SettingLanguagePopup
        {
            scroll = scroll,
            languageOptionList = languages.ConvertAll(language => LanguageOption.Build(scroll.Content, language, TextSize)),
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
        float ratio = languageOptionList.IndexOf(row) < AlwaysVisible ? 0 : depth / scroll.Content.Size.Y;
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
