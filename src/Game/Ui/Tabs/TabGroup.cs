namespace Velkora.Game.Ui;

/// <summary>Tabs that change their plates and the colour of their titles. A tab's index is its sibling index.</summary>
public sealed class TabGroup : TabGroupBase<TabButton>
{
    public ILook? tabIdle, tabHover, tabActive;
    public Color tabTitleIdleColor = Color.White, tabTitleHoverColor = Color.White, tabTitleActiveColor = Color.White;

    /// <summary>Raised with the tab's index, and whether it was already selected.</summary>
    public Event<int, bool> OnItemSelectedByIndex { get; } = new();

    public static void ChangeTabSprite(TabButton tab, ILook? sprite, Color titleColor)
    {
        if (sprite != null) tab.ChangeState(sprite, titleColor);
    }

    public override void OnTabSellected(TabButton tab)
    {
        bool doubleSellect = tab == selectedTab;
        selectedTab?.Deselect();
        selectedTab = tab;
        if (doubleSellect) tab.DoubleSelect();
        else tab.Select();
        ResetTabs();
        ChangeTabSprite(tab, tabActive, tabTitleActiveColor);
        int index = tab.Transform.SiblingIndex;
        OnItemSelectedByIndex.Invoke(index, doubleSellect);
        ShowContent(index);
    }

    public override void ResetTabs()
    {
        foreach (var tab in tabs)
            if (tab != selectedTab) tab.ChangeState(tabIdle, tabTitleIdleColor);
    }

    protected override void ShowHover(TabButton tab) => ChangeTabSprite(tab, tabHover, tabTitleHoverColor);
}

/// <summary>A tab in a <see cref="TabGroup"/>, which it joins when it starts.</summary>
public class TabButton : TabButtonBase
{
    public required TabGroup tabGroup;

    /// <summary>The tab's plate. Defaults to the graphic on the same object.</summary>
    public Graphic? background;
    public Label? tabTitle;

    public override void OnPointerEnter(Pointer pointer) => tabGroup.OnTabEnter(this);
    public override void OnPointerClick(Pointer pointer) => tabGroup.OnTabSellected(this);
    public override void OnPointerExit(Pointer pointer) => tabGroup.OnTabExit(this);

    public void AsignAndSubscribeTabGroup(TabGroup group) => (tabGroup = group).Subscribe(this);

    public void ChangeState(ILook? sprite, Color titleColor)
    {
        (background ??= Get<Graphic>())?.SetLook(sprite);
        tabTitle?.Tint = titleColor;
    }

    protected override void OnStart() => tabGroup.Subscribe(this);
}
