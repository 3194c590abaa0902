namespace Velkora.Game.Ui;

/// <summary>Shows a number on a label in the format of the game's language, and updates it when the language changes.</summary>
public sealed class NumberText : Component
{
    string shown = "";

    Label Label => Get<Label>()!;

    public int Number
    {
        get;
        set
        {
            field = value;
            Label.Text = shown = $"{value:N0}";
        }
    }

    protected override void OnCreate()
    {
        Listen(LocalizationManager.Instance.OnLanguageSettingChangeEvent, Refresh);
        Refresh();
    }

    void Refresh()
    {
        if (Label.Text == shown) Number = Number; // otherwise the label shows something else by now
    }
}

public static class NumberTexts
{
    /// <summary>Shows a number that may need thousands separators.</summary>
    public static void WriteNumber(this Label label, int number) =>
        (label.Get<NumberText>() ?? label.Object.Add<NumberText>()).Number = number;
}
