namespace Velkora.Game.Ui;

public static class TabStrips
{
    /// <summary>Adds a strip of tabs to a page. Put the contents that they switch between into its <c>tabContents</c>.</summary>
    /// <param name="keys">The keys of the tabs' texts. The first tab is selected to start with.</param>
    public static TabGroupGameObject AddTabs(this RectTransform parent, Place? place = null, params ReadOnlySpan<string> keys)
    {
        const float Height = 108;
        var strip = parent.AddShape(Plates.Tabs, place ?? Place.Middle(0, Height)).Rect;
        strip.Object.Add(new Row { Stretches = true, Spacing = 10, Padding = new(10) });
        strip.Object.Add(new Sizing { Height = Height });
        var group = strip.Object.Add<TabGroupGameObject>();
        foreach (string key in keys) group.Subscribe(AddTab(strip, group, key));
        group.ActiveDefaultTab();
        return group;
    }

    static TabButtonGameObject AddTab(RectTransform strip, TabGroupGameObject group, string key)
    {
        var button = strip.Add(new SingleTouchButton());
        button.Object.Add(new Sizing { Width = 0, GrowX = 1 });
        var tab = button.Object.Add(new TabButtonGameObject
        {
            tabGroup = group,
            hoverObject = button.Rect.AddShape(Plates.HoveredTab, Place.Fill()).Object,
            activeObject = button.Rect.AddShape(Plates.Tab, Place.Fill()).Object,
        });
        var name = button.Rect.AddText(key, Lettering.Tab, Place.Fill(14, 0, 14, 0));
        tab.OnTabSelected.Add(() => name.Style = Lettering.ChosenTab);
        tab.OnTabDeselected.Add(() => name.Style = Lettering.Tab);
        return tab;
    }
}
