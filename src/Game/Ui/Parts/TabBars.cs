namespace Velkora.Game.Ui;

public static class TabBars
{
    public const float Height = 196;

    /// <summary>
    /// The bar along the lower border that leads from page to page. The chosen tab is wider, stands out and has its name.
    /// </summary>
    /// <param name="tabs">For each tab the name of its picture and the key of its text.</param>
    public static Tabs AddTabBar(this RectTransform parent, params ReadOnlySpan<(string Icon, string Key)> tabs)
    {
        const float Wide = 1.35f;
        var bar = parent.AddShape(Plates.TabBar, Place.Bottom(Height)).Rect;
        bar.Object.Add(new Row { Stretches = true });
        var made = bar.Object.Add(new Tabs());
        foreach (var (icon, key) in tabs)
        {
            var button = bar.Add(new SingleTouchButton());
            var sizing = button.Object.Add(new Sizing { Width = 0 });
            var plate = button.Rect.AddShape(Plates.PageTab, Place.Fill(8, -34, 8, 18));
            var picture = button.Rect.AddPicture(icon, 118);
            var name = button.Rect.AddText(key, Lettering.Outlined(42, 6, 4, 1.5f), Place.Bottom(60, 20, 26, 20));
            made.Add(button, isChosen =>
            {
                sizing.GrowX = isChosen ? Wide : 1;
                plate.Enabled = name.Enabled = isChosen;
                picture.Rect.Place = isChosen ? Place.Middle(168, 168, y: -54) : Place.Middle(118, 118);
            });
        }
        made.Chosen = 0;
        return made;
    }
}
