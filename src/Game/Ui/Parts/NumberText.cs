namespace Velkora.Game.Ui;

/// <summary>A number on a label, as it is written in the game's language, also after that has changed.</summary>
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
        Listen(LocalizationManager.Instance.OnLanguageSettingChangeEvent, WriteAgain);
        WriteAgain();
    }

    void WriteAgain()
    {
        if (Label.Text == shown) Number = Number; // else the label says something else by now
    }
}

public static class NumberTexts
{
    /// <summary>Shows a number that may have thousands.</summary>
    public static void WriteNumber(this Label label, int number) =>
        (label.Get<NumberText>() ?? label.Object.Add<NumberText>()).Number = number;
}
