using Velkora.Game.Teams;

namespace Velkora.Game.Home;

// How the page is built.
partial class MenuLeaderboard
{
    const float Margin = 40, TabsTop = Page.HeadHeight + 10, TabsHeight = 130;

    static Place TabStrip => Place.Top(108, Margin, 0, Margin);
    static Place WholeList => Place.Fill(Margin, 10, Margin, Margin);

    public static MenuLeaderboard Build(RectTransform page)
    {
        page.AddText("leaderboard_text_title", Lettering.Outlined(84, 9, 7, 2), Place.Top(120, 300, 34, 300));
        var tabs = page.AddTabs(Place.At(Margin, 38, 240, 108), "", "");
        foreach (var (tab, icon) in tabs.tabs.Zip(["person", "people"])) ((RectTransform)tab.Transform).AddPicture(icon, 72);
        var belowHead = Place.Fill(0, TabsTop, 0, TabBars.Height);
        var (players, teams) = (AddContent(page, tabs, belowHead), AddContent(page, tabs, belowHead));
        tabs.ActiveDefaultTab();

        var playerTabs = players.AddTabs(TabStrip, "leaderboard_button_weekly", "leaderboard_button_world", "leaderboard_button_country");
        var clanTabs = teams.AddTabs(TabStrip, "leaderboard_button_world", "leaderboard_button_country");
        var belowTabs = Place.Fill(0, TabsHeight, 0, 0);
        var (weekly, header) = AddWeek(AddContent(players, playerTabs, belowTabs));
        return page.Object.Add(new MenuLeaderboard
        {
            tabs = tabs,
            playerTabs = playerTabs,
            clanTabs = clanTabs,
            playerWeeklyRankManager = weekly,
            weeklyHeader = header,
            playerGlobalRankManager = AddPlayers(AddContent(players, playerTabs, belowTabs)),
            playerCountryRankManager = AddPlayers(AddContent(players, playerTabs, belowTabs)),
            clanGlobalRankManager = AddTeams(AddContent(teams, clanTabs, belowTabs)),
            clanCountryRankManager = AddTeams(AddContent(teams, clanTabs, belowTabs)),
        });
    }

    /// <summary>Adds the content for the next tab of a group.</summary>
    static RectTransform AddContent(RectTransform parent, TabGroupGameObject group, Place place)
    {
        var content = parent.Add(place, "Content");
        group.tabContents.Add(content.Object);
        return content;
    }

    static (WeeklyRankItemManager, WeeklyHeader) AddWeek(RectTransform content)
    {
        var inHead = Place.On(Spot.TopRight, 130, 64, Margin, 60 - TabsTop - TabsHeight);
        var list = new WeeklyRankItemManager
        {
            itemTemplate = () => RankItem.Build(new RankItem(), "star"),
            podium = new Podium(content, Place.Top(Podium.Height)),
            timer = content.AddPill("", "clock", 64, inHead),
        };
        list.timer.Object.Add<LocalizedText>();
        var header = new WeeklyHeader(content, top: Podium.Height);
        OnlineRanking.Build(content, list, Place.Fill(Margin, Podium.Height + WeeklyHeader.Height + 34, Margin, Margin));
        var pill = list.timer.Transform.Parent!.Object;
        header.States.When("Locked").Hide(list, pill);
        header.States.When("Unlocked|Claimable").Show(list, pill);
        return (list, header);
    }

    static UIPlayerRankManager AddPlayers(RectTransform content) =>
        AddOnlineRanking(content, new UIPlayerRankManager { itemTemplate = UIPlayerRankItem.Build });

    static UIClanRankManager AddTeams(RectTransform content) =>
        AddOnlineRanking(content, new UIClanRankManager { itemTemplate = UIClanRankItem.Build });

    /// <summary>Adds a list from the backend. While the leaderboard is switched off, a lock is shown instead.</summary>
    static T AddOnlineRanking<T>(RectTransform content, T list) where T : OnlineRanking
    {
        OnlineRanking.Build(content, list, WholeList, hasJumpButtons: true);
        var notice = content.AddColumn(36, place: Place.Middle(820)).Object;
        notice.Add(new SizeFitter { Width = false });
        notice.Active = false;
        var lines = (RectTransform)notice.Transform;
        lines.AddPicture("lock", 220);
        lines.AddBodyText("info_popup_text_title_commingsoon");
        var looks = content.Object.Add<StateChangeManager>();
        looks.When("Locked").Show(notice).Hide(list);
        looks.When("Unlocked").Show(list).Hide(notice);
        content.Object.Add(new FeatureUnlockHandler { featureId = FeatureUnlockId.Leaderboard, stateManager = looks });
        return list;
    }
}
