using System.Text;
using Velkora.Protocol;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Player;

public sealed class SignInTests
{
    static PlayerStatus Player => PlayerStatus.Instance;
    static SignInManager SignIn => SignInManager.Instance!;

    [Fact]
    public void A_first_start_signs_in_and_a_later_one_finds_the_same_account()
    {
        using var game = RunningGame.Start(level: 3, coins: 70);
        var (id, token) = (Player.Id, Player.Token);
        Assert.Equal((true, "Player1001", "us", (3, 70)), (SignIn.IsLoggedIn, Player.PlayerName, Player.Country, game.ServerProgress));
        Assert.NotEqual(WQAnalytic.DeviceId, id);
        Assert.All(game.Host.Http.Calls, call => Assert.True(new Uri(call.Address).IsLoopback));
        Assert.Empty(game.Host.Lines.FindAll(line => line.Level > LogLevel.Info || line.Text.Contains(token)));

        string accounts = Path.Combine(game.DataFolder, "game.accounts");
        Assert.DoesNotContain(token, File.ReadAllText(accounts));
        Player.PlayerName = "Ann";
        game.Restart(meanwhile: () => File.AppendAllText(accounts, "damaged"));
        Assert.Equal((true, id, "Ann", 1), (SignIn.IsLoggedIn, Player.Id, Player.PlayerName, game.Backend.World.Accounts.Count));
        Assert.True(game.Runtime.Records.Read(nameof(BackendAccounts), out byte[] record));
        Assert.DoesNotContain(token, Encoding.UTF8.GetString(record));
    }

    [Fact]
    public void Each_backend_has_its_own_account_and_sees_no_other()
    {
        using var other = new MemoryBackend("http://127.0.0.1:2");
        using var game = RunningGame.Start(level: 3, coins: 70);
        var (id, token) = (Player.Id, Player.Token);

        game.Restart(arrange: other.Serve);
        Player.Level = 4;
        game.Run(0.2f);
        Assert.Equal((4, 70), other.Of(Player.Id));
        var told = game.Host.Http.Calls.Select(call => call.BodyText + string.Concat(call.Headers)).Concat(game.Socket.Sent);
        Assert.DoesNotContain(told, text => text.Contains(id) || text.Contains(token));

        game.Restart(arrange: host => host.Http.Server = new(new("http://127.0.0.1:3"), IsBuiltIn: true));
        Assert.Equal((id, 4, (4, 70)), (Player.Id, Player.Level, game.ServerProgress));
        Assert.Equal((1, 1), (game.Backend.World.Accounts.Count, other.World.Accounts.Count));
    }

    [Theory]
    [InlineData("the backend's file", "USER_NOT_FOUND")]
    [InlineData("the key", "TOKEN_INVALID")]
    [InlineData("the right token", "TOKEN_INVALID")]
    public void A_player_who_has_lost_the_account_gets_a_new_one_and_keeps_the_progress(string lost, string refusal)
    {
        using var game = RunningGame.Start(level: 3, coins: 70);
        string id = Player.Id;
        if (lost == "the backend's file") game.Backend.Dispose();
        if (lost == "the key") File.Delete(Path.Combine(game.Runtime.DataFolder!, "game.key"));
        if (lost == "the right token") BackendAccount.Store(id, "wrong", SignInType.QuickPlay);

        game.Restart();
        Assert.NotEqual(id, Player.Id);
        Assert.Equal((true, 3, (3, 70)), (SignIn.IsLoggedIn, Player.Level, game.ServerProgress));
        Assert.Contains(game.Host.Http.Calls, call => call.Text.Contains($"\"status\":{(int)Enum.Parse<HttpResStatus>(refusal)}"));
    }

    [Fact]
    public void A_backend_that_loses_its_data_during_a_run_gets_the_progress_again()
    {
        using var game = OnlineGame.Launch();
        Player.Level = 3;
        game.Backend.Dispose();
        game.Step();
        game.UntilOnline();
        Assert.Equal((3, Player.Coin), game.ServerProgress);
    }

    [Fact]
    public void Knowing_another_player_s_id_gives_no_access_to_their_account()
    {
        using var rich = RunningGame.Start(level: 9, coins: 9000);
        string id = Player.Id;
        using var thief = RunningGame.Launch(rich.Backend.Serve);
        thief.UntilOnline();
        SignIn.LoginWithId(id);
        thief.Run(12);
        Assert.Equal((1, false, (9, 9000)), (Player.Level, Player.Id == id, rich.Backend.Of(id)));
    }

    [Fact]
    public void A_refused_sign_in_is_tried_again_every_five_seconds_while_there_is_a_network()
    {
        using var game = RunningGame.Launch(host => host.Http.Answer = _ => new(200, """{"status":5}"""));
        game.Run(11);
        game.Host.Http.IsOnline = false;
        game.Run(11);
        Assert.Equal(Enumerable.Repeat("Login: VERSION_OUTDATED", 3), OnlineGame.ReportedLosses());

        game.Host.Http.IsOnline = true;
        game.Backend.Serve(game.Host);
        game.Until(() => SignIn.IsLoggedIn, seconds: 5);
    }

    [Theory]
    [InlineData("""{"message":"Bad gateway"}""")]
    [InlineData("""{"data":{"id":"","wsUrls":["ws://127.0.0.1:1/socket"]}}""")]
    [InlineData("""{"data":{"id":"a","wsUrls":null}}""")]
    [InlineData("""{"data":{"id":"a","wsUrls":["ws://example.org/socket","http://127.0.0.1/","rubbish"]}}""")]
    [InlineData("""{"data":{"id":"a","token":"two\nlines","wsUrls":["wss://example.org/socket"]}}""")]
    public void A_sign_in_without_an_id_and_a_safe_address_has_failed(string body)
    {
        using var game = RunningGame.Launch(host => host.Http.Answer = _ => new(200, body));
        game.Run(1);
        Assert.Equal(["Login: ERROR"], OnlineGame.ReportedLosses());
        Assert.Empty(game.Host.Http.Sockets);
    }

    [Fact]
    public void A_lost_or_refused_login_is_retried_and_counts_once()
    {
        using var game = OnlineGame.Launch();
        int logins = 0;
        SignIn.OnLoginSuccess.Add(() => logins++);
        game.Host.Http.Accept = _ => new SilentServer();
        game.Socket.Drop();
        game.Run(25);
        Assert.Equal((false, true), (SignIn.IsLoggedIn, game.Sent(WSCommand.LOGIN).Count > 2));

        game.Backend.Serve(game.Host);
        game.Backend.World.Switches.NextState = ResponeState.ERROR;
        game.Socket.Drop();
        game.UntilOnline();
        Assert.Equal(1, logins);
    }

    [Fact]
    public void Remote_values_that_could_not_be_fetched_are_requested_again_on_reconnection()
    {
        var values = default(LocalRemoteValues)!;
        using var game = RunningGame.Launch(_ => ExternalServices.Instance.RemoteValues = values = new() { IsOffline = true });
        game.UntilOnline();
        values.IsOffline = false;
        game.Socket.Drop();
        game.Run(4);
        Assert.False(FirebaseRemote.IsFetchSuccess);
        game.Until(() => FirebaseRemote.IsFetchSuccess, seconds: 2);
    }

    [Theory]
    [InlineData(SignInType.Google, "linkGoogle", true)]
    [InlineData(SignInType.Facebook, "linkFb", false)]
    public void A_social_account_is_linked_to_the_player_s_own(SignInType type, string command, bool isLinked)
    {
        const string Account = """{"data":{"id":"social","token":"new","wsUrls":["wss://example.org/"],"aT":4}}""";
        using var game = OnlineGame.Launch();
        var (id, token, failures) = (Player.Id, Player.Token, 0);
        SignIn.OnLinkFailed.Add(() => failures++);
        game.HoldReplies();
        game.Host.Http.Answer = call => new(200, call.BodyText!.Contains(command) && !isLinked ? """{"status":10}""" : Account);

        SignIn.SendSignInRequest(type, "social", "proof");
        game.Run(0.2f);
        string link = $$"""{"command":"{{command}}","linkedId":"{{id}}","linkedToken":"{{token}}",""";
        Assert.Single(game.Host.Http.Calls, call => call.BodyText?.StartsWith(link) == true);
        Assert.Equal(isLinked ? (type, 0) : (SignInType.QuickPlay, 1), (Player.AccountType, failures));
    }

    [Fact]
    public void The_cloud_save_continues_after_a_refused_social_sign_in()
    {
        using var game = OnlineGame.Launch();
        SignIn.SendSignInRequest(SignInType.Google, "social", "proof");
        game.Run(0.2f);
        Player.SetCoin("Test", 7);
        game.Run(0.2f);
        Assert.Equal(("Login: ACTION_INVALID", 7), (Assert.Single(OnlineGame.ReportedLosses()), game.ServerProgress.Coins));
    }

    sealed class SilentServer : ScriptedSocket.IServerEnd
    {
        public void OnReceived(string text) { }
    }
}
