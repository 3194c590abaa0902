namespace Velkora.Game.Ui.Parts;

/// <summary>The bar along the lower border that leads from page to page. The chosen tab is wider, stands out and has its name.</summary>
public sealed class TabBar : Component
{
    public const float Height = 196;
    const float Wide = 1.35f;

    static readonly Plate chosen = new(new Shade(Color.Hex("#C4B2FF"), Color.Hex("#8B6DF5")), 52)
        { Lip = new(12, Palette.VioletLip), Edge = new(6, Palette.VioletEdge), Upper = new(7, Color.White.WithAlpha(0.55f)) };

    readonly List<Tab> tabs = [];

    /// <summary>The player wants to see another page.</summary>
    public Event<int> Changed { get; } = new();

    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < tabs.Count; i++) tabs[i].Choose(i == value);
        }
    }

    internal void Add(string icon, string key)
    {
        int index = tabs.Count;
        var button = ((RectTransform)Transform).Add(new SingleTouchButton());
        var sizing = button.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        var plate = button.Rect.AddShape(chosen, Place.Fill(8, -34, 8, 18));
        var picture = button.Rect.AddPicture(icon, 118);
        var name = button.Rect.AddText(key, Lettering.Outlined(42, 6, 4, 1.5f), Place.Bottom(60, 20, 26, 20));
        tabs.Add(new(sizing, plate, picture, name));
        button.Clicked.Add(() =>
        {
            if (Chosen == index) return;
            Chosen = index;
            Changed.Invoke(index);
        });
    }

    sealed record Tab(Sizing Sizing, Shape Plate, Image Picture, Label Name)
    {
        public void Choose(bool isChosen)
        {
            Sizing.GrowX = isChosen ? Wide : 1;
            Plate.Enabled = Name.Enabled = isChosen;
            Picture.Rect.Place = isChosen ? Place.Middle(168, 168, y: -54) : Place.Middle(118, 118);
        }
    }
}

public static class TabBars
{
    /// <param name="tabs">For each tab the name of its picture and the key of its text.</param>
    public static TabBar AddTabBar(this RectTransform parent, params ReadOnlySpan<(string Icon, string Key)> tabs)
    {
        var ground = new Plate(new Shade(Palette.Violet, Color.Hex("#5A40C6")), 0)
            { Edge = new(6, Palette.VioletEdge), Upper = new(7, Color.Hex("#A48BFF")), Shadow = new(-14, 40, Palette.Shadow) };
        var bar = parent.AddShape(ground, Place.Bottom(TabBar.Height)).Rect;
        bar.Object.Add(new Row { Stretches = true });
        var made = bar.Object.Add(new TabBar());
        foreach (var (icon, key) in tabs) made.Add(icon, key);
        made.Chosen = 0;
        return made;
    }
}
