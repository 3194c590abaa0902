namespace Velkora.Game.Home;

/// <summary>The tab bar. It slides the pages, and its marker, to the selected tab.</summary>
public sealed class MenuItemManager : Component
{
    public const float ChangeMenuDuration = 0.3f;

    /// <summary>How long a page is still drawn after the player has left it, in seconds.</summary>
    const float HideAfter = 0.5f;

    int selectingTabIndex = -1;
    Tween? pendingHide;

    /// <summary>The tabs and the pages, both in the order of <see cref="MenuTabID"/>.</summary>
    public required List<MenuSceneItem> menuItems;
    public required List<MenuPage> panels;

    public required PageGroup strip;

    /// <summary>The marker, and the row of tabs over it.</summary>
    public required RectTransform rectFocus, rectItemGroup;

    /// <summary>How much wider the selected tab is than the others.</summary>
    public float focusPreferWidth = 87;

    public MenuTabID ShowingTab => (MenuTabID)selectingTabIndex;

    float ItemWidth => (rectItemGroup.Size.X - focusPreferWidth) / menuItems.Count;

    /// <summary>Whether no tab has been selected yet. The scene is still covered then, so nothing needs to slide.</summary>
    bool IsFirstChoice => selectingTabIndex < 0;

    public void ActiveMenuTab(MenuTabID tab) => menuItems[(int)tab].Toggle(true);

    public MenuPage? GetMenuPage(MenuTabID tab) => panels.ElementAtOrDefault((int)tab);

    protected override void OnStart()
    {
        for (int i = 0; i < menuItems.Count; i++) menuItems[i].SetData(i, focusPreferWidth, OnItemSelected);
        rectFocus.Size = rectFocus.Size with { X = ItemWidth + focusPreferWidth };
        ActiveMenuTab(MenuTabID.Home);
    }

    void OnItemSelected(int index)
    {
        foreach (var other in menuItems.Where(item => item.index != index)) other.Toggle(false);
        VibrateManager.HapticVerySoft();
        if (index == (int)MenuTabID.Shop)
            WQAnalytic.DataBucketIapShow("home_shop", WQAnalytic.ShowType.shop, WQAnalytic.TriggerType.click, "null");

        var slide = strip.SlideTo(index, ChangeMenuDuration);
        var marker = SetFocusPosition(index);
        if (IsFirstChoice)
        {
            slide.Finish();
            marker.Finish();
        }
        else
        {
            ActiveView(index, selectingTabIndex);
            panels[selectingTabIndex].OnInactive();
        }
        panels[index].Object.Active = true;
        panels[index].OnActive();
        selectingTabIndex = index;
    }

    /// <summary>Draws all pages that slide through the view, until the slide is over.</summary>
    void ActiveView(int current, int previous)
    {
        for (int i = Math.Min(current, previous); i <= Math.Max(current, previous); i++)
        {
            panels[i].ShowCanvasLayer(true);
            if (i != current) panels[i].OnPassThrough();
        }
        pendingHide?.Kill();
        pendingHide = Runtime.Tweens.After(HideAfter, HideOthers, this).InRealTime();

        void HideOthers()
        {
            foreach (var page in panels.Where(page => page != panels[current])) page.ShowCanvasLayer(false);
        }
    }

    Tween SetFocusPosition(int tab)
    {
        Runtime.Tweens.Kill(rectFocus.Object);
        return rectFocus.SlideTo(rectFocus.AnchoredPosition with { X = tab * ItemWidth }, ChangeMenuDuration).Ease(Motions.Out);
    }
}
