namespace Velkora.Game.App;

/// <summary>Keeps the label beside it, or what an empty text field says, in the language of the game.</summary>
public sealed class LocalizedText : Component
{
    public string key = "";

    /// <summary>What the text has in the places of {0} and {1}.</summary>
    public string? replaceValueFirst, replaceValueSecond;

    Label? label;
    TextField? field;
    bool changeFirstTime;

    /// <summary>Shows the text as key and values say now. Whoever changes them calls this.</summary>
    public void OnLanguageChange()
    {
        changeFirstTime |= LocalizationManager.Instance.isReady;
        ChangeText(key, replaceValueFirst, replaceValueSecond);
    }

    /// <summary>Takes another key and other values, and shows them. Without a key the label keeps the words that it has.</summary>
    public void Show(string key, string? first = null, string? second = null)
    {
        (this.key, replaceValueFirst, replaceValueSecond) = (key, first, second);
        OnLanguageChange();
    }

    /// <summary>Shows another text until the language changes. Without a key, nothing happens.</summary>
    public void ChangeText(string? key, object? replaceValueFirst, object? replaceValueSecond)
    {
        if (string.IsNullOrEmpty(key)) return;
        string value = LocalizationManager.Instance.GetLocalizedValue(key, replaceValueFirst, replaceValueSecond);
        if (value == "") return;
        field?.Hint = value;
        if (label == null) return;
        label.Text = value;
        label.Language = Runtime.Canvases.Language;
    }

    protected override void OnCreate()
    {
        (label, field) = (Get<Label>(), Get<TextField>());
        Listen(LocalizationManager.Instance.OnLanguageSettingChangeEvent, OnLanguageChange);
        ChangeText(key, replaceValueFirst, replaceValueSecond);
    }

    protected override void OnStart() => StartRoutine(ShowOnceReady());

    IEnumerator ShowOnceReady()
    {
        while (!LocalizationManager.Instance.isReady) yield return null;
        if (!changeFirstTime) OnLanguageChange();
    }
}
