namespace Velkora.Game.Ui;

public enum ActiveObjType { Idle, Hover, Active }

/// <summary>Tabs with an object for each of their looks. <see cref="TabStrips.AddTabs"/> builds the usual strip of them.</summary>
public sealed class TabGroupGameObject : TabGroupBase<TabButtonGameObject>
{
    /// <summary>Whether another tab can be selected.</summary>
    public bool Interactable = true;

    public Event<int> onTabSelect { get; } = new();
    public int SelectingIndex { get; private set; }

    public static void ActiveTabObject(TabButtonGameObject tab, ActiveObjType type) => tab[type]?.Active = true;
    public static void DeactiveTabObject(TabButtonGameObject tab, ActiveObjType type) => tab[type]?.Active = false;

    /// <summary>Shows or hides a tab.</summary>
    public void SetActiveTab(int index, bool state) => tabs.ElementAtOrDefault(index)?.Object.Active = state;

    public override void OnTabSellected(TabButtonGameObject tab)
    {
        if (!Interactable) return;
        if (selectedTab != null)
        {
            selectedTab.Deselect();
            DeactiveTabObject(selectedTab, ActiveObjType.Active);
        }
        selectedTab = tab;
        tab.Select();
        ResetTabs();
        ActiveTabObject(tab, ActiveObjType.Active);
        SelectingIndex = tabs.IndexOf(tab);
        ShowContent(SelectingIndex);
        onTabSelect.Invoke(SelectingIndex);
    }

    public override void ResetTabs()
    {
        foreach (var tab in tabs)
        {
            DeactiveTabObject(tab, ActiveObjType.Hover);
            DeactiveTabObject(tab, tab == selectedTab ? ActiveObjType.Idle : ActiveObjType.Active);
            ActiveTabObject(tab, tab == selectedTab ? ActiveObjType.Active : ActiveObjType.Idle);
        }
    }

    protected override void ShowHover(TabButtonGameObject tab) => ActiveTabObject(tab, ActiveObjType.Hover);

    protected override void SelectAt(int tabIndex) => base.SelectAt(SelectingIndex = tabIndex);
}

public class TabButtonGameObject : TabButtonBase
{
    public required TabGroupGameObject tabGroup;
    public SceneObject? idleObject, hoverObject, activeObject, focusObject;

    public SceneObject? this[ActiveObjType type] => type switch
    {
        ActiveObjType.Idle => idleObject,
        ActiveObjType.Hover => hoverObject,
        _ => activeObject,
    };

    public override void OnPointerEnter(Pointer pointer) => tabGroup.OnTabEnter(this);
    public override void OnPointerClick(Pointer pointer) => tabGroup.OnTabSellected(this);
    public override void OnPointerExit(Pointer pointer) => tabGroup.OnTabExit(this);

    public override void Select()
    {
        base.Select();
        focusObject?.Active = true;
    }

    public override void Deselect()
    {
        base.Deselect();
        focusObject?.Active = false;
    }
}
