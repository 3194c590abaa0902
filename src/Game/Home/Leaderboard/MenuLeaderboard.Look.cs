namespace Velkora.Game.Home;

/// <summary>What the page consists of.</summary>
partial class MenuLeaderboard
{
    const float Margin = 40, ListTop = 140, BandHeight = 196;

    public static MenuLeaderboard Build(RectTransform page)
    {
        page.AddText("leaderboard_text_title", Lettering.Outlined(84, 9, 7, 2), Place.Top(Page.HeadHeight - 60, 300, 34, 300));
        var tabs = page.AddTabs(Place.At(Margin, 38, 240, 108), "", "");
        foreach (var (tab, icon) in tabs.tabs.Zip(["person", "people"])) ((RectTransform)tab.Transform).AddPicture(icon, 72);
        var below = Place.Fill(0, Page.HeadHeight + 10, 0, TabBars.Height);
        var (players, teams) = (AddContent(page, tabs, below), AddContent(page, tabs, below));
        var strip = Place.Top(108, Margin, 0, Margin);
        var clanTabs = teams.AddTabs(strip, "leaderboard_button_world", "leaderboard_button_country");
        teams.AddPicture("people", 260, Place.Middle(260, 260, y: -170));
        teams.AddBodyText("leaderboard_text_teams", Place.Middle(820, 140, y: 60));

        var playerTabs = players.AddTabs(strip, "leaderboard_button_weekly", "leaderboard_button_world", "leaderboard_button_country");
        var week = AddContent(players, playerTabs, Place.Fill(0, ListTop - 10, 0, 0));
        var (world, country) = (AddPlayerList(), AddPlayerList());
        var podium = new Podium(week, Place.Top(Podium.Height));
        var timer = week.AddPill("", "clock", 64, Place.On(Spot.TopRight, 130, 64, Margin, 60 - Page.HeadHeight - ListTop)); // in the head
        timer.Object.Add<LocalizedText>();
        var weekly = UIPlayerRankManager.Build(
            week,
            new WeeklyRankItemManager { itemTemplate = () => RankItem.Build(new RankItem(), "star"), podium = podium, timer = timer },
            Place.Fill(Margin, Podium.Height + BandHeight + 34, Margin, 0));
        var pill = timer.Transform.Parent!;

        var band = week.AddShape(PanelLook.Violet.Plate with { Shadow = new(30, 40, Palette.Shadow) }, BandPlace).Rect;
        var (locked, running, over) = (AddBandLine(band), AddBandLine(band), AddBandLine(band));
        locked.AddPicture("lock", 120);
        running.AddPicture("star", 120);
        running.AddText("leaderboard_text_rules", Lettering.Outlined(44, 5, 4, 1.5f)).Fit = TextFit.WrapEvenly;
        var lockedHint = week.AddBodyText("leaderboard_text_rules", Place.Top(200, 140, Podium.Height + BandHeight + 90, 140));
        var states = week.Object.Add<StateChangeManager>();
        states.When("Locked").Show(locked.Object, lockedHint).Hide(running.Object, over.Object, weekly, pill.Object);
        states.When("Unlocked").Show(running.Object, weekly, pill.Object).Hide(locked.Object, over.Object, lockedHint);
        states.When("Claimable").Show(over.Object, weekly, pill.Object).Hide(locked.Object, running.Object, lockedHint);
        var rank = over.AddWord("", Lettering.Display);
        over.AddRoom();
        var prize = AddPrize(over);
        over.AddRoom();
        var claim = over.AddButton(ButtonLook.Green).CountedAs(ButtonID.Claim);
        claim.Get<Sizing>()!.Width = 400;
        tabs.ActiveDefaultTab();
        playerTabs.ActiveDefaultTab();

        return page.Object.Add(new MenuLeaderboard
        {
            tabs = tabs,
            playerTabs = playerTabs,
            clanTabs = clanTabs,
            playerWeeklyRankManager = weekly,
            playerGlobalRankManager = world,
            playerCountryRankManager = country,
            weeklyStateChange = states,
            lockedLocalized = locked.AddText("", Lettering.Title).Get<LocalizedText>()!,
            txtRank = rank,
            prizeStateHelper = prize,
            claimPrizeButton = claim,
            claimLocalized = claim.AddText("").Get<LocalizedText>()!,
        });

        UIPlayerRankManager AddPlayerList()
        {
            var list = new UIPlayerRankManager { itemTemplate = UIPlayerRankItem.Build };
            playerTabs.tabContents.Add(UIPlayerRankManager.Build(players, list, Place.Fill(Margin, ListTop, Margin, 0)).Object);
            return list;
        }
    }

    static Place BandPlace => Place.Top(BandHeight, 24, Podium.Height, 24);

    /// <summary>What the next tab of the group shows.</summary>
    static RectTransform AddContent(RectTransform parent, TabGroupGameObject group, Place place)
    {
        var content = parent.Add(place, "Content");
        group.tabContents.Add(content.Object);
        return content;
    }

    static RectTransform AddBandLine(RectTransform band) => band.AddRow(30, place: Place.Fill(56, 0, 40, 8));

    static PrizeStateHelper AddPrize(RectTransform line)
    {
        var chest = line.AddChest(168);
        return chest.Object.Add(new PrizeStateHelper { chestItem = chest });
    }
}
