namespace Velkora.Game.Tests.App;

public sealed class LocalizationTests : IDisposable
{
    readonly TestFolder content = new();

    public LocalizationTests()
    {
        Write("English/App", ("hello", "Hello"));
        Write("English/Board", ("level", "Level {0}"), ("score", "{0} of {1}"), ("odd", "Odd {0"), ("new", "New"));
        Write("German/App", ("hello", "Hallo"), ("hello", "Guten Tag"));
        Write("German/Board", ("level", "Stufe {0}"));
        Write("Thai/App", ("hello", "\uE123"));
    }

    public void Dispose() => content.Dispose();

    [Theory]
    [InlineData("de-CH", LanguageSetting.German, LanguageSetting.German)]
    [InlineData("de", LanguageSetting.English)]
    [InlineData("zh-Hant-HK", LanguageSetting.Taiwanese, LanguageSetting.Taiwanese)]
    [InlineData("zh-CN", LanguageSetting.English, LanguageSetting.Taiwanese, LanguageSetting.Chinese)]
    [InlineData("nb-NO", LanguageSetting.Norwegian, LanguageSetting.Norwegian)]
    [InlineData("ms-MY", LanguageSetting.English, LanguageSetting.Malaysian)]
    [InlineData("fi-FI", LanguageSetting.English, LanguageSetting.German)]
    public void The_first_start_uses_the_language_of_the_device_if_that_is_allowed(
        string device, LanguageSetting expected, params LanguageSetting[] available)
    {
        using var host = Start(device, null, available);
        Assert.Equal((int)expected, LocalizationManager.Instance.GetLanguage());
    }

    [Fact]
    public void Null_in_a_file_of_texts_is_ignored()
    {
        content.Write("texts/English/Ui.json", """[null, { "key": "yes", "value": "Yes" }, { "key": null, "value": null }]""");
        using (Start()) Assert.Equal("Yes", LocalizationManager.Instance.GetLocalizedValue("yes"));
    }

    [Fact]
    public void A_choice_is_kept_for_the_next_start_and_one_that_is_not_ready_becomes_English()
    {
        string data = Path.Combine(content, "data");
        using (Start(data: data)) LocalizationManager.Instance.ChangeLaguage(LanguageSetting.German);
        using (Start(data: data))
        {
            Assert.Equal("Hallo", LocalizationManager.Instance.GetLocalizedValue("hello"));
            LocalizationManager.Instance.SetLanguage(LanguageSetting.Chinese);
        }
        using (Start(data: data)) Assert.Equal((int)LanguageSetting.English, LocalizationManager.Instance.GetLanguage());
    }

    [Theory]
    [InlineData("hello", "Hallo")]
    [InlineData("level", "Stufe 12")]
    [InlineData("score", "12 of 90")]
    [InlineData("odd", "Odd {0")]
    [InlineData("nothing", "Localized text not found")]
    [InlineData("", "Localized text not found")]
    public void A_text_comes_from_the_chosen_language_or_otherwise_from_English(string key, string expected)
    {
        using var host = Start("de", null, LanguageSetting.German);
        Assert.Equal(expected, LocalizationManager.Instance.GetLocalizedValue(key, 12, 90));
    }

    [Fact]
    public void A_file_that_cannot_be_read_only_loses_its_own_texts()
    {
        content.Write("texts/German/App.json", "[{");
        using var host = Start("de", null, LanguageSetting.German);
        var texts = LocalizationManager.Instance;
        Assert.Equal(("Hello", "Stufe 3"), (texts.GetLocalizedValue("hello"), texts.GetLocalizedValue("level", 3)));
        Assert.Single(host.Messages(), text => text.StartsWith("texts/German/App.json can't be read"));
    }

    [Fact]
    public void A_question_that_is_not_translated_yet_is_asked_in_English()
    {
        content.Copy(ContentFiles.DefaultFolder, "art", "config", "sounds", "world");
        using var host = new HeadlessHost(content: content, language: "de");
        AppScene.Build();
        var question = ConfirmPopup.Instance!;
        question.Show("hello", "new", null);
        Assert.Equal(("Hallo", "New"), (question.title.Text, question.content.Text));
    }

    [Fact]
    public void A_language_without_a_font_on_the_system_is_reported_and_stays_English()
    {
        using var host = Start();
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.Thai);
        Assert.Equal("Hello", LocalizationManager.Instance.GetLocalizedValue("hello"));
        Assert.True(LocalizationManager.Instance.GetKeyExist("new"));
        Assert.Single(host.Messages(), text => text.Contains("no font for Thai"));
    }

    [Fact]
    public void Labels_follow_the_language_even_while_they_are_hidden()
    {
        using var host = Start();
        var (shown, hidden, unborn) = (Label("level"), Label("hello"), Label("hello"));
        unborn.Object.Active = false;
        foreach (var label in new[] { shown, hidden, unborn }) host.Runtime.Scenes.Active.Add(label.Object);
        Assert.Equal(("Level ", "Hello", ""), (shown.Text, hidden.Text, unborn.Text));

        var text = shown.Get<LocalizedText>()!;
        text.replaceValueFirst = "7";
        text.OnLanguageChange();
        hidden.Object.Active = false;
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.German);
        Assert.Equal(("Stufe 7", "Hallo", "de"), (shown.Text, hidden.Text, shown.Language));
        unborn.Object.Active = true;
        Assert.Equal("Hallo", unborn.Text);

        static Label Label(string key)
        {
            var place = new SceneObject(key, transform: new RectTransform());
            place.Add(new LocalizedText { key = key });
            return place.Add(new Label { Style = new(40) });
        }
    }

    HeadlessHost Start(string device = "en", string? data = null, params LanguageSetting[] available)
    {
        var host = new HeadlessHost(data: data, content: content, language: device);
        host.Runtime.Scenes.Active.Add(new SceneObject("Texts")).Add(new LocalizationManager { availableLanguages = [.. available] });
        return host;
    }

    void Write(string file, params (string Key, string Value)[] texts) => content.Write($"texts/{file}.json",
        Json.Write(texts.Select(text => new LocalizationItem { key = text.Key, value = text.Value }).ToList()));
}
