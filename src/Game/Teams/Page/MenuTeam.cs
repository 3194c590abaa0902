using Velkora.Game.Home;

namespace Velkora.Game.Teams;

/// <summary>The team's page at home. Its first tab is only the door to the <see cref="TeamPopup"/>.</summary>
public sealed class MenuTeam : MenuPage, ITeamHost
{
    /// <summary>The tab to which the page comes back from that door.</summary>
    TeamTab currentTab = TeamTab.Join;

    public required SceneObject unlocked, locked;
    public required LocalizedText txtJoinClanLevel;

    public required TabGroupGameObject tabCtrl { get; init; }

    /// <summary>Null outside of home.</summary>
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

    /// <summary>Nothing is asked of the backend until the player comes here.</summary>
    public override void OnActive()
    {
        var clan = ClanStatus.Instance;
        (unlocked.Active, locked.Active) = (clan.IsUnlocked, !clan.IsUnlocked);
        txtJoinClanLevel.Show(txtJoinClanLevel.key, $"{clan.UnlockLevel}");
        if (!clan.IsUnlocked) return;
        this.EnableClan(clan.ClanJoined, activeTab: false);
        this.ActiveTab(clan.ClanJoined ? TeamTab.MyTeam : TeamTab.Join);
    }

    /// <summary>A field that was written in must not take the keys from another page.</summary>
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
        popup.RegisterEvent(null, () => this.ActiveTab(currentTab)); // the leader may have let somebody in there
    }

    void OnClanChange(ClanChangeType change)
    {
        if (unlocked.Active) this.UpdateTabs(change);
    }
}
