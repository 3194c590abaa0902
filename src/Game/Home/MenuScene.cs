using Velkora.Game.Board;

namespace Velkora.Game.Home;

/// <summary>The scene between the levels: four pages side by side, the tab bar that leads to them, and the top bar.</summary>
static class MenuScene
{
    const int PageCount = 4;
    const float InSeconds = 0.45f, OutSeconds = 0.25f;

    public static void Build(Scene scene)
    {
        (Runtime.Current.Stage.Background, Runtime.Current.Stage.Glows) = (BackgroundGradients.Page, []);
        scene.Add(new SceneObject("Cleaner")).Add<AddressableCleaner>();
        scene.Add(new SceneObject("Events")).Add<MenuEvent>();
        var cameraObject = scene.Add(new SceneObject("Camera"));
        cameraObject.Add(new ControlAssistant { controlCamera = cameraObject.Add(new Camera()) });

        var root = scene.AddCanvas("Home", new Canvas { FillsWindow = true });
        var strip = PageGroup.Build(root, PageCount);
        var home = AddPage(strip, MenuTabID.Home, MenuHome.Build);
        List<MenuPage> pages =
        [
            AddPage(strip, MenuTabID.Shop, MenuShop.Build),
            home,
            AddPage(strip, MenuTabID.Leaderboard, MenuLeaderboard.Build),
            AddPage(strip, MenuTabID.Team, Teams.MenuTeam.Build),
        ];

        var top = TopBar.Build(AddSafeView(AddOverlay(strip, HomeManager.LastPageWithTopBar)));
        var bottom = root.Add(Place.Fill(), "Bottom");
        var tabs = bottom.AddTabBar(strip, pages);

        (Vector2 Away, Transform Part)[] movers =
        [
            (new(0, 260), top.Transform), (new(0, -320), tabs.Transform),
            (new(-300, 0), home.leftIcons), (new(300, 0), home.rightIcons),
        ];
        var (slideIn, slideOut) = CreateSlideClips(movers, home);
        var manager = root.Object.Add(new HomeManager
        {
            coinInfo = top.Coins,
            lifeInfo = top.Lives,
            transPlay = home.btnPlay.Transform,
            localTxtPlay = home.localTxtPlay,
            levelState = home.levelState,
            menuItem = tabs,
            eventManager = home.eventManager,
            dailyRewardInfo = home.dailyRewardInfo,
            bottomContainer = bottom,
            homeInAnimation = slideIn,
            homeOutAnimation = slideOut,
            homeAnimator = root.Object.Add(new Animator(slideIn, slideOut) { InRealTime = false }),
        });
        home.btnPlay.Clicked.Add(manager.StartLevel);
        top.Settings.Clicked.Add(HomeManager.ShowSetting);
    }

    static T AddPage<T>(PageGroup strip, MenuTabID tab, Func<RectTransform, T> build) where T : MenuPage
    {
        var sheet = strip.AddPage((int)tab);
        var page = build(AddSafeView(sheet));
        page.Sheet = sheet.Object.Add(new CanvasGroup { Alpha = tab == MenuTabID.Home ? 1 : 0 });
        return page;
    }

    /// <summary>Adds a layer that stays in place up to a certain page, and scrolls out together with it.</summary>
    static RectTransform AddOverlay(PageGroup strip, MenuTabID lastPage)
    {
        var layer = strip.Rect.Add(Place.Fill(), "Over");
        layer.Object.Add<Canvas>();
        strip.Moved.Add(position => layer.Shift = new(Math.Min(0, (int)lastPage - position) * strip.Rect.Size.X, 0));
        return layer;
    }

    static RectTransform AddSafeView(RectTransform parent) => parent.Add(Place.View, "View").Add(Place.Fill(), new MySafeArea()).Panel;

    /// <summary>
    /// Creates the clips that bring the home screen in and out. Bars and icons slide in from the edges, and Play springs up. In a
    /// wide window the icons would still be visible there, so they also fade.
    /// </summary>
    static (Clip In, Clip Out) CreateSlideClips((Vector2 Away, Transform Part)[] movers, MenuHome home)
    {
        var (slideIn, slideOut) = (new Clip("HomeIn", InSeconds), new Clip("HomeOut", OutSeconds));
        foreach (var (away, part) in movers)
        {
            slideIn.Shift((RectTransform)part, Motions.Out, (0, away), (InSeconds, Vector2.Zero));
            slideOut.Shift((RectTransform)part, Motions.In, (0, Vector2.Zero), (OutSeconds, away));
        }
        foreach (var part in new[] { home.leftIcons, home.rightIcons, home.playArea })
        {
            var group = part.Object.Add(new CanvasGroup());
            slideIn.Fade(group, Ease.Linear, (0.1f, 0), (0.25f, 1));
            slideOut.Fade(group, Motions.In, (0, 1), (OutSeconds, 0));
        }
        slideIn.Scale(home.playArea, Motions.Overshoot, (0.1f, 0.6f), (InSeconds, 1));
        slideOut.Scale(home.playArea, Motions.In, (0, 1), (OutSeconds, 0.6f));
        return (slideIn, slideOut);
    }
}
