using Velkora.Game.Home;
using Velkora.Game.Teams;
using Velkora.Game.Tests.Ui;

namespace Velkora.Game.Tests.Home;

public sealed class WidgetTests : IDisposable
{
    readonly RunningGame game = AtHome.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_team_tab_has_a_badge_only_while_somebody_asks_for_help()
    {
        var info = HomeManager.Instance!.Object.GetBelow<TeamInfo>()!;
        Assert.False(info.objHelpCounts[0].Active);
        ClanStatus.Instance.currentHelpCount = 3;
        ClanStatus.Instance.OnHelpCountChange.Invoke();
        Assert.Equal((true, "3"), (info.objHelpCounts[0].Active, info.txtHelpCounts[0].Text));
    }

    [Theory]
    [InlineData(FeatureUnlockId.Leaderboard, false)]
    [InlineData(FeatureUnlockId.None, true)]
    public void A_feature_that_is_off_shows_its_lock(FeatureUnlockId feature, bool isLocked)
    {
        var screen = game.Host.AddScreen();
        var (padlock, looks) = (screen.AddLock(), screen.Object.Add(new StateChangeManager()));
        padlock.Object.Active = !isLocked;
        looks.When("Locked").Show(padlock);
        looks.When("Unlocked").Hide(padlock);
        screen.Object.Add(new FeatureUnlockHandler { featureId = feature, stateManager = looks });
        game.Step();
        Assert.Equal(isLocked, padlock.Object.Active);
    }

    [Fact]
    public void Play_fades_between_the_two_small_overlays()
    {
        var screen = game.Host.AddScreen();
        var (front, level) = (screen.AddColumn(), screen.AddColumn(place: Place.Top(300)));
        var before = front.Object.Add(new GameHomeUI
        {
            btnPlay = front.AddButton(ButtonLook.Green, icon: "next"),
            btnSetting = front.AddButton(ButtonLook.Violet, icon: "gear"),
            canvasGroup = front.Object.Add<CanvasGroup>(),
        });
        var during = level.Object.Add(new GameUI
        {
            btnPause = level.AddButton(ButtonLook.Violet, icon: "pause"),
            txtLevel = level.AddLabel(),
            canvasGroup = level.Object.Add<CanvasGroup>(),
        });
        level.Object.Active = false;
        game.Run(1);
        Assert.Equal(1.1f, before.btnPlay.Transform.LocalScale.X, tolerance: 0.01f);
        game.Tap(before.btnPlay);
        game.Run(0.6f);
        Assert.Equal((0, true, "Level 3"), (before.canvasGroup.Alpha, during.IsOn, during.txtLevel.Text));
    }
}
