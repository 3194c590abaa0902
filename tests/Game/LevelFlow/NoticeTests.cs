using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.LevelFlow;
using Velkora.Services.Links;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class NoticeTests
{
    const string Retry = "internet_popup_button_retry";

    static SceneLoader Loader => SceneLoader.Instance!;

    [Theory]
    [InlineData("maintain_inform", "info_popup_button_ok", true, 0)]
    [InlineData("android_force_update", "info_popup_button_update", true, 1)]
    [InlineData("android_force_update", "info_popup_button_update", false, 0)]
    public void A_notice_from_the_server_covers_the_loading_screen_and_closes_the_game(string flag, string button, bool hasStore, int links)
    {
        using var game = RunningGame.Launch(host => host.SetRemote(flag, "true"));
        if (hasStore) AppSettings.Instance.storeUrl = "https://example.org/velkora";
        Loader.Init();
        game.Until(game.Shows<InfoPopup>);
        Loader.LoadScene(SceneName.GameScene);
        game.Run(5);
        Assert.Equal((true, false), (Loader.IsLoading, game.Runtime.Application.WantsToQuit));

        game.Tap(button);
        game.Until(() => game.Runtime.Application.WantsToQuit);
        Assert.Equal(links, ((RecordingLinks)ExternalServices.Instance.Links).Opened.Count);
    }

    [Fact]
    public void From_a_certain_level_scenes_wait_for_the_network_and_an_icon_shows_when_it_is_lost()
    {
        using var game = RunningGame.Start(level: 2, arrange: host => host.SetRemote("force_internet_level", 2));
        game.Backend.Stop();
        Loader.LoadScene(SceneName.GameScene);
        game.Tap(Retry);
        game.Until(() => !game.Shows<InternetRetryPopup>());
        game.Until(game.Shows<InternetRetryPopup>);
        Assert.True(Loader.IsLoading);

        game.Backend.Start();
        game.Tap(Retry);
        game.Until(() => !Loader.IsLoading);
        var sign = game.Runtime.Scenes.Find<InternetChecker>()!.imgNointernet.Object;
        game.Run(6);
        Assert.False(sign.Active);

        game.Backend.Stop();
        game.Until(() => sign.Active);
    }

    [Fact]
    public void A_retry_gets_its_result_while_another_check_runs_and_notifies_nobody_twice()
    {
        using var game = RunningGame.Start(level: 2);
        var heard = new List<string>();
        foreach (string caller in (string[])["first", "second"])
        {
            InternetRetryPopup.ShowPopup(isOpen => heard.Add($"{caller} {isOpen}"));
            InternetRetryPopup.Existing!.RegisterEvent(null, () => Connection.Instance!.CheckNetworkOpen());
            game.Tap(Retry);
            game.Run(1);
        }
        Assert.Equal(["first True", "second True"], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_offline_notice_closes_when_the_backend_can_be_reached_again(bool isAtHome)
    {
        using var game = RunningGame.Start(level: 2);
        game.UntilOnline();
        if (isAtHome) game.GoHome();
        game.Backend.Stop();
        game.Until(() => !Connection.Instance!.isConnected);
        NoInternetPopup.ShowPopup(hideToHome: false);
        game.Run(3);
        Assert.True(game.Shows<NoInternetPopup>());
        game.Backend.Start();
        game.Until(() => !game.Shows<NoInternetPopup>());
    }

    [Fact]
    public void A_hard_level_warns_for_a_second()
    {
        using var game = RunningGame.Start(level: 2);
        PlayerStatus.Instance.SetLevel(12);
        Loader.LoadScene(SceneName.GameScene);
        game.Until(game.Shows<HardWarningPopup>);
        Assert.Equal((true, false), (HardWarningPopup.Existing!.hardObj.Active, HardWarningPopup.Existing.superhardObj.Active));
        game.Until(() => !game.Shows<HardWarningPopup>(), seconds: 1.1f);
    }

    [Theory]
    [InlineData(2, 1, false, "starts")]
    [InlineData(2, 0, true, "starts")]
    [InlineData(2, 0, false, nameof(MoreLivePopup))]
    [InlineData(-1, 1, false, nameof(InfoPopup))]
    public void The_play_button_needs_a_next_level_and_a_life(int level, int lives, bool isUnlimited, string outcome)
    {
        using var game = RunningGame.Start(level: 2);
        var (player, board) = (PlayerStatus.Instance, ScrewGameManager.Instance!);
        player.SetLevel(level > 0 ? level : LevelFileManager.Instance.maxLevel + 1);
        player.lifeInfo.ClearInfiniteTime();
        player.lifeInfo.Number = lives;
        if (isUnlimited) player.lifeInfo.AddInfiniteTime(600);
        StartLevelPopup.Instance!.Show();
        game.Tap("startlevel_popup_button_play");
        game.Run(1);
        Assert.Equal(outcome, board.IsDestroyed ? "starts" : PopupManager.Instance!.popupStacks[^1].Name);
    }
}
