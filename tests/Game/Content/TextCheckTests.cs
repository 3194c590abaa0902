namespace Velkora.Game.Tests.Content;

public sealed class TextCheckTests : IDisposable
{
    const string ValidTexts = """{ "key": "a", "value": "Stufe {0}" }, { "key": "b", "value": "Los" }""";

    readonly TestFolder content = new();

    public void Dispose() => content.Dispose();

    [Theory]
    [InlineData(ValidTexts, null)]
    [InlineData("""{ "key": "a", "value": "Stufe {0}" }""", "b is missing")]
    [InlineData(ValidTexts, "a belongs in Ui.json", "Thai/Board")]
    [InlineData("""{ "key": "b", "value": "Go" }""", "b appears twice", "English/Zoo")]
    [InlineData(ValidTexts + """, { "key": "c", "value": "" }""", "c has no English text")]
    [InlineData("""{ "key": "b", "value": "Los" }, { "key": "a", "value": "Stufe {0}" }""", "a belongs before b")]
    [InlineData(ValidTexts + """, { "key": "b", "value": "Los" }""", "b appears twice")]
    [InlineData("""{ "key": "a", "value": "Stufe" }, { "key": "b", "value": "Los" }""", "a needs {0}")]
    [InlineData("""{ "key": "a", "value": "Stufe {0" }, { "key": "b", "value": "Los" }""", "a has a brace")]
    [InlineData("""{ "key": "a", "value": "Stufe {0}" }, { "key": "b", "value": "Los {1}" }""", "b needs no {0}")]
    [InlineData("""{ "key": "a", "value": "Stufe {0}" }, { "key": "b", "value": "Jetzt geht es endlich los" }""", "b is too long")]
    [InlineData("""{ "key": "a", "value": "Stufe {0}" }, { "key": "b", "value": "ผ่านด่านแล้วผ่านด่านแล้ว" }""",
        "b needs zero-width spaces")]
    [InlineData("""{ "key": "a", "value": "ด่าน {0}" }, { "key": "b", "value": "Los →" }""", "b has → (U+2192)")]
    [InlineData("""{ "key": "a", "value": "Daraja {0}" }, { "key": "b", "value": "Oʻyna" }""", "b has ʻ (U+02BB)", "Uzbek/Ui")]
    [InlineData("""{ "key": "a", "text": "Stufe {0}" }""", "'text'")]
    public void A_translation_that_does_not_match_the_English_texts_is_reported(string texts, string? fault, string file = "Thai/Ui")
    {
        Write("English/Ui", """{ "key": "a", "value": "Level {0}" }, { "key": "b", "value": "Go" }""");
        Write(file, texts);
        var faults = TextCheck.Faults(new(content)).Where(found => found.StartsWith($"texts/{file}.json: "));
        if (fault == null) Assert.Empty(faults);
        else Assert.Contains(faults, found => found.Contains(fault));
    }

    [Fact]
    public void A_language_without_any_texts_is_reported()
    {
        Write("English/Ui", """{ "key": "b", "value": "Go" }""");
        Assert.Equal(28, TextCheck.Faults(new(content)).Count(fault => fault.EndsWith("/Ui.json: b is missing")));
    }

    void Write(string file, string texts) => content.Write($"texts/{file}.json", $"[{texts}]");
}
