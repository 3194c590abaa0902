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

public static class TabStrips
{
    /// <summary>A strip on a page that changes what lies below it.</summary>
    /// <param name="keys">The keys of the tabs' texts; the first one is chosen.</param>
    public static Tabs AddTabs(this RectTransform parent, Place? place = null, params ReadOnlySpan<string> keys)
    {
        const float Height = 108;
        var strip = parent.AddShape(Plates.Tabs, place ?? Place.Middle(0, Height)).Rect;
        strip.Object.Add(new Row { Stretches = true, Spacing = 10, Padding = new(10) });
        strip.Object.Add(new Sizing { Height = Height });
        var tabs = strip.Object.Add(new Tabs());
        foreach (string key in keys)
        {
            var button = strip.Add(new SingleTouchButton());
            button.Object.Add(new Sizing { Width = 0, GrowX = 1 });
            var plate = button.Rect.AddShape(Plates.Tab, Place.Fill());
            var name = button.Rect.AddText(key, Lettering.Tab, Place.Fill(14, 0, 14, 0));
            tabs.Add(button, isChosen => (plate.Enabled, name.Style) = (isChosen, isChosen ? Lettering.ChosenTab : Lettering.Tab));
        }
        tabs.Chosen = 0;
        return tabs;
    }
}
