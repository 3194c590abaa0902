namespace Velkora.Game.Teams;

/// <summary>Changes the name of a tab in each of its states.</summary>
public sealed class TabNameChange : Component
{
    public required Label[] tabNames;

    public void ChangeTabName(string name)
    {
        foreach (var label in tabNames) label.Text = name;
    }
}
