namespace Velkora.Game.Ui;

/// <summary>Several buttons of which one is chosen.</summary>
public sealed class Tabs : Component
{
    readonly List<(Button Button, Action<bool> Show)> tabs = [];

    /// <summary>The player has chosen another one.</summary>
    public Event<int> Changed { get; } = new();

    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < tabs.Count; i++) tabs[i].Show(i == value);
        }
    }

    public IEnumerable<Button> Buttons => tabs.Select(tab => tab.Button);

    /// <param name="show">Shows the tab as the chosen one, or as one of the others.</param>
    internal void Add(Button button, Action<bool> show)
    {
        int index = tabs.Count;
        tabs.Add((button, show));
        button.Clicked.Add(() =>
        {
            if (Chosen == index) return;
            Chosen = index;
            Changed.Invoke(index);
        });
    }
}
