namespace Velkora.Game.Ui;

/// <summary>Labels that are written together.</summary>
public sealed class GroupText : Component
{
    public Label[] texts = [];

    /// <summary>One text for each label.</summary>
    public void SetText(params string[] _texts)
    {
        for (int i = 0; i < texts.Length; i++) texts[i].Text = _texts[i];
    }

    public void EmptyText()
    {
        foreach (var each in texts) each.Text = "";
    }
}
