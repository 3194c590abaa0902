namespace Velkora.Game.Ui;

/// <summary>A group of tabs. One of them is selected, and shows its content.</summary>
public abstract class TabGroupBase<TTab> : Component where TTab : TabButtonBase
{
    public List<TTab> tabs = [];
    public List<SceneObject> tabContents = [];
    public TTab? selectedTab;

    public void Subscribe(TTab tab) => tabs.Add(tab);

    public void ActiveDefaultTab(int tabIndex = 0)
    {
        if (tabIndex < tabs.Count) SelectAt(tabIndex);
        else Runtime.Log.Error($"Invalid tabIndex {tabIndex}");
    }

    public abstract void OnTabSellected(TTab tab);

    public void OnTabEnter(TTab tab)
    {
        ResetTabs();
        if (tab != selectedTab) ShowHover(tab);
    }

    public void OnTabExit(TTab tab) => ResetTabs();

    /// <summary>Takes the hover look off all tabs.</summary>
    public abstract void ResetTabs();

    protected abstract void ShowHover(TTab tab);

    protected virtual void SelectAt(int tabIndex) => OnTabSellected(tabs[tabIndex]);

    protected void ShowContent(int index)
    {
        for (int i = 0; i < tabContents.Count; i++) tabContents[i].Active = i == index;
    }
}
