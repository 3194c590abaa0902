namespace Velkora.Game.Ui;

/// <summary>Several labels that are set together.</summary>
public sealed class GroupText : Component
{
    public Label[] texts = [];

    /// <summary>Sets the text of each label, in order.</summary>
    public void SetText(params string[] _texts)
    {
        for (int i = 0; i < texts.Length; i++) texts[i].Text = _texts[i];
    }

    public void EmptyText()
    {
        foreach (var each in texts) each.Text = "";
    }
}
