namespace Velkora.Game.App;

/// <summary>Translates the label or text field hint on the same object, and updates it when the game's language changes.</summary>
public sealed class LocalizedText : Component
{
    public string key = "";

    /// <summary>The values to insert for {0} and {1}.</summary>
    public string? replaceValueFirst, replaceValueSecond;

    Label? label;
    TextField? field;
    bool changeFirstTime;

    /// <summary>Updates the label from the key and the values. Must be called after changing them.</summary>
    public void OnLanguageChange()
    {
        changeFirstTime |= LocalizationManager.Instance.isReady;
        ChangeText(key, replaceValueFirst, replaceValueSecond);
    }

    /// <summary>Sets a new key and new values, and shows them. If the key is empty, the label keeps its current text.</summary>
    public void Show(string key, string? first = null, string? second = null)
    {
        (this.key, replaceValueFirst, replaceValueSecond) = (key, first, second);
        OnLanguageChange();
    }

    /// <summary>Shows another text until the language changes. Does nothing without a key.</summary>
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
