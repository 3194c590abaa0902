using Velkora.Game.Home;

namespace Velkora.Game.Teams;

/// <summary>The team page on the home screen. Its first tab just opens the <see cref="TeamPopup"/>.</summary>
public sealed class MenuTeam : MenuPage, ITeamHost
{
    /// <summary>The tab to return to when the <see cref="TeamPopup"/> has closed.</summary>
    TeamTab currentTab = TeamTab.Join;

    public required SceneObject unlocked, locked;
    public required LocalizedText txtJoinClanLevel;

    public required TabGroupGameObject tabCtrl { get; init; }

    /// <summary>The page, or null outside the home screen.</summary>
    public static MenuTeam? Existing => HomeManager.Existing?.menuItem.GetMenuPage(MenuTabID.Team) as MenuTeam;

    public static MenuTeam Build(RectTransform page)
    {
        page.AddText("home_tab_team", Lettering.Outlined(84, 9, 7, 2), Place.Top(120, 170, 30, 170));
        var (unlocked, locked) = (page.Add(Place.Fill(), "Unlocked"), page.Add(Place.Fill(0, Page.HeadHeight, 0, TabBars.Height)));
        unlocked.Object.Active = locked.Object.Active = false;
        var tabs = new TeamTabs(unlocked, TabBars.Height);
        JoinClanTab.Build(tabs[TeamTab.Join]);

        var button = locked.AddInvitation().AddButton(ButtonLook.Green, icon: "lock");
        button.IsInteractable = false;
        return tabs.Finish(page.Object.Add(new MenuTeam
        {
            tabCtrl = tabs.Group,
            unlocked = unlocked.Object,
            locked = locked.Object,
            txtJoinClanLevel = button.AddText("level_button_home").Get<LocalizedText>()!,
        }));
    }

    /// <summary>Shows the page. Nothing is requested from the backend before the player comes here.</summary>
    public override void OnActive()
    {
        var clan = ClanStatus.Instance;
        (unlocked.Active, locked.Active) = (clan.IsUnlocked, !clan.IsUnlocked);
        txtJoinClanLevel.Show(txtJoinClanLevel.key, $"{clan.UnlockLevel}");
        if (!clan.IsUnlocked) return;
        this.EnableClan(clan.ClanJoined, activeTab: false);
        this.ActiveTab(clan.ClanJoined ? TeamTab.MyTeam : TeamTab.Join);
    }

    /// <summary>Takes the focus away from text fields, so that they don't receive key presses on another page.</summary>
    public override void OnInactive() => Runtime.Pointers.Select(null);

    protected override void OnCreate()
    {
        Listen(tabCtrl.onTabSelect, OnTabSelected);
        Listen(ClanStatus.Instance.OnClanChange, OnClanChange);
    }

    void OnTabSelected(int index)
    {
        if ((TeamTab)index != TeamTab.Chat)
        {
            currentTab = (TeamTab)index;
            return;
        }
        this.ActiveTab(currentTab == TeamTab.Edit ? TeamTab.MyTeam : currentTab);
        var popup = TeamPopup.Create();
        popup.Show();
        popup.RegisterEvent(null, () => this.ActiveTab(currentTab)); // the leader may have accepted somebody there
    }

    void OnClanChange(ClanChangeType change)
    {
        if (unlocked.Active) this.UpdateTabs(change);
    }
}
