using Velkora.Game.Teams;

namespace Velkora.Game.Home;

/// <summary>Builds the tab bar along the bottom of the screen.</summary>
public static class TabBars
{
    public const float Height = 196;

    static readonly (string Icon, string Key)[] tabs =
    [
        ("cart", "home_tab_shop"), ("home", "home_tab_home"), ("podium", "home_tab_leaderboard"), ("people", "home_tab_team"),
    ];

    internal static MenuItemManager AddTabBar(this RectTransform parent, PageGroup strip, List<MenuPage> pages)
    {
        var bar = parent.AddShape(Plates.TabBar, Place.Bottom(Height));
        bar.TakesTouches = true;
        bar.Object.Add<Canvas>();
        var view = bar.Rect.Add(Place.View, "View");

        var marker = view.Add(Place.Left(0) with { Pivot = new(0, 0.5f) }, "Marker");
        marker.Object.Add<Canvas>();
        marker.AddShape(Plates.PageTab, Place.Fill(8, -34, 8, 18));

        var row = view.AddRow(spacing: 0, place: Place.Fill());
        row.Object.Get<Row>()!.Stretches = true;
        var items = tabs.Select(tab => AddItem(row, tab.Icon, tab.Key)).ToList();
        WeeklyPrizeMark.Build(items[(int)MenuTabID.Leaderboard].Rect, Place.Middle(38, 38, x: 62, y: -46));
        TeamInfo.Build(items[(int)MenuTabID.Team].Rect, Place.Middle(54, 54, x: 62, y: -46));
        return bar.Object.Add(new MenuItemManager
        {
            menuItems = items,
            panels = pages,
            strip = strip,
            rectFocus = marker,
            rectItemGroup = row,
        });
    }

    static MenuSceneItem AddItem(RectTransform row, string icon, string key)
    {
        var button = row.Add(new Button());
        button.Object.Add<Canvas>();
        var small = button.Rect.AddPicture(icon, 118);
        var chosen = button.Rect.Add(Place.Middle(300, Height), "Chosen");
        chosen.AddText(key, Lettering.Outlined(42, 6, 4, 1.5f), Place.Bottom(60, bottom: 26));
        var large = chosen.AddPicture(icon, 168, Place.Middle(168, 168, y: -66));
        large.Object.Add<Canvas>();
        return button.Object.Add(new MenuSceneItem
        {
            toggle = button,
            transIcon = large.Transform,
            layoutElement = button.Object.Add(new Sizing { Width = 0, GrowX = 1 }),
            itemState = button.Object.Add(new ObjectChange { objs = [small.Object, chosen.Object] }),
        });
    }
}
