using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Player;

public sealed class CloudSaveTests
{
    static readonly ItemID[] kinds = [ItemID.DrillBooster, ItemID.BroomBooster, ItemID.MagnetBooster, ItemID.HammerBooster];

    static PlayerStatus Player => PlayerStatus.Instance;
    static IEnumerable<int> Boosters => kinds.Select(kind => BoosterStatus.Instance[kind]);

    [Fact]
    public void A_device_that_only_has_the_account_gets_everything_back_and_opens_the_right_level()
    {
        using var game = RunningGame.Start(level: 7, coins: 345);
        int screws = ScrewGameManager.Instance!.initialScrewCnt;
        Player.lifeInfo.ClearInfiniteTime();
        Player.lifeInfo.Number = 2;
        (Player.PlayerName, Player.FrameAvatar, Player.FirstTryWin, Player.RemoveAds, Player.IapTotal) = ("Ann", 1003, 4, true, 0.125f);
        foreach (var (kind, count) in kinds.Zip([0, 2, 5, 3])) BoosterStatus.Instance[kind] = count;
        ServerDataSave.ServerData!.PipelineData.skill = (int)UserSkillLevel.E_XuatSac;
        PipelineDataManager.Instance.ReadServer();

        game.Restart(arrange: KeepOnlyTheAccount);
        Assert.Equal((7, 345, 2, false), (Player.Level, Player.Coin, Player.lifeInfo.Number, Player.lifeInfo.isInfinite));
        Assert.Equal([0, 2, 5, 3], Boosters);
        Assert.Equal(UserSkillLevel.E_XuatSac, PipelineDataManager.Instance.UserSkillLevel);
        Assert.Equal(("Ann", 1003, 4, true), (Player.PlayerName, Player.FrameAvatar, Player.FirstTryWin, Player.RemoveAds));
        Assert.Equal((0.12f, (7, 345)), (Player.IapTotal, game.ServerProgress));
        Assert.Equal(screws, ScrewGameManager.Instance!.initialScrewCnt);

        game.Backend.Stop();
        game.Restart(arrange: _ => { });
        Assert.Equal((7, 345), (Player.Level, Player.Coin));
    }

    [Fact]
    public void A_player_who_has_won_every_level_starts_at_home_on_another_device()
    {
        using var game = RunningGame.Start(level: 7);
        Player.Level = PlayerStatus.HighestLevel;
        game.Restart(arrange: KeepOnlyTheAccount);
        Assert.Equal((PlayerStatus.HighestLevel, SceneName.MenuScene), (Player.Level, SceneLoader.Instance!.curScene));
    }

    [Fact]
    public void A_device_that_was_offline_gets_the_progress_made_on_another()
    {
        using var here = OnlineGame.Launch();
        var (id, token) = (Player.Id, Player.Token);
        here.StopBackend();
        Player.SetCoin("Test", 7);
        here.Run(0.2f);
        here.Backend.Start();

        using (var there = RunningGame.Launch(host =>
        {
            here.Backend.Serve(host);
            BackendAccount.Store(id, token, SignInType.QuickPlay);
        }))
        {
            there.UntilOnline();
            Player.Level = 9;
            Player.SetCoin("Test", 500);
            there.Run(0.2f);
        }

        Runtime.Current = here.Runtime;
        SceneLoader.IsLevelAtStake = true;
        SignInManager.Instance!.OnLoginSuccess.Add(() => Player.EarnCoin("Test", 1, "reward"));
        here.UntilOnline();
        Assert.Equal((9, 500, (9, 500)), (Player.Level, Player.Coin, here.ServerProgress));
        Assert.False(SceneLoader.IsLevelAtStake);
    }

    [Fact]
    public void A_server_that_knows_more_levels_than_the_game_restores_once_and_then_takes_pushes()
    {
        using var game = OnlineGame.Launch();
        game.Socket.Send(new PushProfileReq("Ann", 0, PlayerStatus.HighestLevel + 50, 0).ToJson());
        Connection.Instance!.DestroyNow(); // so that the game's last save doesn't correct the level
        game.Restart();
        game.UntilOnline();
        Player.SetCoin("Test", 7);
        game.Run(0.2f);
        Assert.Equal((PlayerStatus.HighestLevel, (PlayerStatus.HighestLevel, 7)), (Player.Level, game.ServerProgress));
    }

    [Fact]
    public void A_stranger_s_profile_is_not_mistaken_for_the_player_s_own()
    {
        using var game = RunningGame.Start(level: 9);
        string stranger = Player.Id;
        using var mine = RunningGame.Launch(game.Backend.Serve);
        Connection.Instance!.OnCallbackResponseEvent.Add((key, _) =>
        {
            if (key == WSCommand.LOGIN) RequestGate.Send(null, new ReadProfileReq(stranger));
        });
        mine.UntilOnline();
        Assert.Equal((1, Player.Id), (Player.Level, ServerDataSave.ProfileServerData!.Id));
    }

    [Theory]
    [InlineData(0, true, false)]
    [InlineData(13, true, false)]
    [InlineData(12, true, true)]
    [InlineData(-1, true, true)]
    [InlineData(12, false, false)]
    public void The_save_is_only_sent_when_the_server_is_known_not_to_be_ahead(int serverLevel, bool isEnabled, bool travels)
    {
        using var game = OnlineGame.Launch();
        Player.Level = 12;
        game.Run(0.2f);
        (ServerDataSave.ServerLevel, ServerDataSave.EnableServerData) = (serverLevel, isEnabled);
        Player.SetCoin("Test", 7);
        game.Run(0.2f);
        Assert.Equal(travels, game.ServerProgress.Coins == 7);
    }

    [Fact]
    public void Nothing_leaves_before_it_is_on_disk_or_while_it_is_blocked_and_a_login_sends_one_save()
    {
        using var game = OnlineGame.Launch();
        game.Socket.Sent.Clear();
        DataPersistent.RunInTransaction(() =>
        {
            Player.SetCoin("Test", 7);
            ServerDataSave.PushServerData();
            Assert.Empty(game.Socket.Sent);
        });
        Assert.Equal(7, game.ServerProgress.Coins);

        game.Run(0.2f);
        game.Socket.Sent.Clear();
        ServerDataSave.BlockServerData("Test");
        ServerDataSave.BlockServerData("Test");
        BoosterStatus.Instance[ItemID.MagnetBooster] = 9;
        game.Run(0.2f);
        ServerDataSave.UnblockServerData("Test");
        Assert.Equal((9, 0), (ServerDataSave.ServerData!.BoosterData.AddGridNumber, game.Sent(WSCommand.SAVE_GAME).Count));

        SignInManager.Instance!.OnLoginSuccess.Invoke();
        game.Run(0.2f);
        Assert.Single(game.Sent(WSCommand.SAVE_GAME));
    }

    [Fact]
    public void What_the_disk_refuses_is_not_sent_until_it_is_written()
    {
        using var game = OnlineGame.Launch();
        int coins = Player.Coin;
        game.Runtime.RefuseWrites(true);
        DataPersistent.RunInTransaction(() => Player.SetCoin("Test", 7));
        game.Run(0.2f);
        Assert.Equal((7, coins), (Player.Coin, game.ServerProgress.Coins));
        game.Runtime.RefuseWrites(false);
        DataPersistent.RunInTransaction(() => { });
        Assert.Equal(7, game.ServerProgress.Coins);
    }

    [Fact]
    public void With_the_feature_switched_off_nothing_is_restored()
    {
        using var game = RunningGame.Start(level: 7);
        game.Restart(arrange: host =>
        {
            KeepOnlyTheAccount(host);
            FeatureUnlockConfig.Instance.c.cl.Clear();
        });
        Assert.Equal((1, 7), (Player.Level, game.ServerProgress.Level));
    }

    [Theory]
    [InlineData(WSCommand.LOGIN)]
    [InlineData(WSCommand.READ_PROFILE)]
    public void A_server_that_refuses_once_after_this_reply_is_asked_again(string before)
    {
        using var game = RunningGame.Launch();
        Connection.Instance!.OnCallbackResponseEvent.Add((key, _) =>
        {
            if (key == before) game.Backend.World.Switches.NextState = ResponeState.ERROR;
        });
        game.UntilOnline();
        Player.SetCoin("Test", 7);
        game.Run(12);
        Assert.Equal(7, game.ServerProgress.Coins);
    }

    [Fact]
    public void A_backend_that_returns_during_a_level_gets_everything_at_the_next_save_and_nothing_is_paid_twice()
    {
        using var game = RunningGame.Start(level: 3, coins: 70);
        game.StopBackend();
        UserAssistant.ClaimPrize(new(PrizeID.Coin, 30), "Test");
        Player.Level++;
        game.Run(1);
        game.Backend.Start();
        game.Run(20);
        Assert.Equal((false, (3, 70)), (SignInManager.Instance!.IsLoggedIn, game.ServerProgress));

        Player.EarnCoin("Test", 1, "reward");
        game.UntilOnline();
        Assert.Equal((101, (4, 101)), (Player.Coin, game.ServerProgress));
    }

    [Fact]
    public void A_save_made_while_quitting_still_reaches_the_backend()
    {
        using var game = RunningGame.Start(coins: 70);
        string id = Player.Id;
        UserAssistant.Instance!.OnQuitGame.Add(() => Player.SetCoin("Test", 7));
        game.Restart(arrange: _ => game.Backend.Stop());
        Assert.Equal(7, game.Backend.Of(id).Coins);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[1,2]")]
    [InlineData("""{"c":"CODE","s":0,"d":{"n":"hal""")]
    [InlineData("""{"c":"CODE","s":"x"}""")]
    [InlineData("""{"c":"CODE","s":77}""")]
    [InlineData("""{"c":"CODE","d":null}""")]
    [InlineData("""{"c":null,"d":{"arr":null}}""")]
    [InlineData("""{"c":"CODE","d":{"id":"ID","lv":15,"d":"{\"c\":"}}""")]
    public void A_server_that_talks_rubbish_does_no_harm(string? rubbish)
    {
        using var game = RunningGame.Launch();
        game.Host.Http.Accept = socket => new RubbishServer(socket, rubbish);
        (Player.Level, Player.PlayerName, Player.HasRename) = (3, "Ann", true);
        Player.SetCoin("Test", 70);
        game.Run(30);
        Assert.Equal((3, 70, "Ann"), (Player.Level, Player.Coin, Player.PlayerName));
        Assert.InRange(game.Socket.Sent.Count, 1, 30);

        game.Restart();
        game.UntilOnline();
        Assert.Equal((3, 70), game.ServerProgress);
    }

    [Fact]
    public void A_reset_keeps_only_the_account_and_only_reaches_the_server_when_it_is_pushed()
    {
        using var game = RunningGame.Start(level: 7, coins: 345);
        var (id, startCoins) = (Player.Id, FirebaseRemote.GetGoldStart());
        BoosterStatus.Instance[ItemID.DrillBooster] = 9;
        SettingOptions.Instance.HintsOn = false;
        User.Instance.OnComboIncrease();
        GroupUserStore.SaveToFileCountry("jp");
        UserAssistant.AddPenddingReward("Test", new(PrizeID.Coin, 30));

        ServerDataSave.ServerLevel = -1;
        UserAssistant.ClearAll();
        Assert.Equal(((7, 345), null), (game.ServerProgress, DataFiles.Read("SaveDataCountry.txt")));
        UserAssistant.Instance!.PushDataToServer();
        SignInManager.Instance!.LoginInGame();
        game.Run(1);
        game.Restart();
        Assert.Equal((id, 1, startCoins, (1, startCoins)), (Player.Id, Player.Level, Player.Coin, game.ServerProgress));
        Assert.Equal((1, true, 0), (Boosters.First(), SettingOptions.Instance.HintsOn, Player.Combo));
    }

    internal static void KeepOnlyTheAccount(HeadlessHost host)
    {
        var records = host.Runtime.Records;
        records.Read(nameof(BackendAccounts), out byte[] accounts);
        records.DeleteAll();
        records.Write(nameof(BackendAccounts), accounts);
        host.Runtime.Preferences.DeleteAll();
    }

    /// <summary>
    /// Answers every request with the same text, which can contain the request's code and the player's id. With null, it never answers.
    /// </summary>
    sealed class RubbishServer(ScriptedSocket socket, string? rubbish) : ScriptedSocket.IServerEnd
    {
        public void OnReceived(string text)
        {
            if (rubbish != null) socket.SendToGame(rubbish.Replace("CODE", text.Split('"')[3]).Replace("ID", Player.Id));
        }
    }
}
