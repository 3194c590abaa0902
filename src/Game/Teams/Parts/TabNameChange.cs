namespace Velkora.Game.Teams;

/// <summary>Renames a tab, on all labels that show its name.</summary>
public sealed class TabNameChange : Component
{
    public required Label[] tabNames;

    public void ChangeTabName(string name)
    {
        foreach (var label in tabNames) label.Text = name;
    }
}
