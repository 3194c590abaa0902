namespace Velkora.Game.Ui.Parts;

/// <summary>A strip of which one part is chosen.</summary>
public sealed class Tabs : Component
{
    readonly List<(Button Button, Shape Plate, Label Label)> tabs = [];

    static readonly Plate chosen = new(new Shade(Color.Hex("#FFE26A"), Color.Hex("#FFB422")), 34)
        { Lip = new(6, Color.Hex("#D9820C")), Upper = new(5, Color.White.WithAlpha(0.65f)) };

    static readonly TextStyle inkOnGold = Lettering.Plain(40) with { Fill = Color.Hex("#6B3608") }, pale = Lettering.Plain(40) with { Fill = Color.Hex("#C9BEF5") };

    /// <summary>The player has chosen another one.</summary>
    public Event<int> Changed { get; } = new();

    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < tabs.Count; i++)
            {
                tabs[i].Plate.Enabled = i == value;
                tabs[i].Label.Style = i == value ? inkOnGold : pale;
            }
        }
    }

    public IEnumerable<Button> Buttons => tabs.Select(tab => tab.Button);

    internal void Add(string key)
    {
        int index = tabs.Count;
        var button = ((RectTransform)Transform).Add(new SingleTouchButton());
        button.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        var plate = button.Rect.AddShape(chosen, Place.Fill());
        tabs.Add((button, plate, button.Rect.AddText(key, pale, Place.Fill(14, 0, 14, 0))));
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
    /// <param name="keys">The keys of the tabs' texts; the first one is chosen.</param>
    public static Tabs AddTabs(this RectTransform parent, Place? place = null, params ReadOnlySpan<string> keys)
    {
        const float Height = 108;
        var strip = parent.AddShape(Plates.Tabs, place ?? Place.Middle(0, Height)).Rect;
        strip.Object.Add(new Row { Stretches = true, Spacing = 10, Padding = new(10) });
        strip.Object.Add(new Sizing { Height = Height });
        var tabs = strip.Object.Add(new Tabs());
        foreach (string key in keys) tabs.Add(key);
        tabs.Chosen = 0;
        return tabs;
    }
}
