using Velkora.Protocol;

namespace Velkora.Game.Tests.Player;

public sealed class ConnectionTests : IDisposable
{
    readonly RunningGame game = OnlineGame.Launch();
    readonly List<string> heard = [];

    static Connection ServerConnection => Connection.Instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void One_reply_goes_to_every_caller_that_waits_for_its_key_and_still_exists()
    {
        var (first, gone, hidden, resting) = (Sender(), Sender(), Sender(), Sender().Add<Quiet>());
        foreach (var (sender, name) in new (IOwner, string)[] { (first, "a"), (gone, "-"), (hidden, "-"), (resting, "c"), (first, "b") })
            ServerConnection.SendRequest(sender, new ReadConfigReq(), _ => heard.Add(name));
        gone.DestroyNow();
        hidden.Active = resting.Object.Active = false;
        ServerConnection.OnCallbackResponseEvent.Add((key, _) => heard.Add(key));
        Assert.Empty(heard);

        game.Step();
        Assert.Equal("2 a b c 2 2 2 2", string.Join(' ', heard));
    }

    [Fact]
    public void A_failing_callback_does_not_keep_the_reply_from_others()
    {
        ServerConnection.SendRequest(null, new ReadConfigReq(), _ => throw new FormatException());
        Ask(new ReadConfigReq());
        game.Step();
        Assert.Equal(["2 SUCCESS"], heard);
        Assert.Single(game.Host.Lines, line => line.Error is FormatException);
    }

    [Fact]
    public void Replies_are_matched_by_country_and_a_refusal_answers_the_oldest_request_that_was_really_sent()
    {
        game.StopBackend();
        Ask(new ReadLeaderboardReq("jp"));
        ServerConnection.SendRequest(null, new PingReq()); // replaces it as the one to send later
        game.Backend.Start();
        game.UntilOnline();
        heard.Clear();

        game.Backend.World.Switches.NextState = ResponeState.RESTRICT_ACTION;
        foreach (string country in (string[])["de", "", "fr"]) Ask(new ReadLeaderboardReq(country));
        game.Step();
        Assert.Equal(["4de RESTRICT_ACTION", "4 SUCCESS", "4fr SUCCESS"], heard);
    }

    [Fact]
    public void Without_a_connection_a_request_fails_at_once_and_the_last_one_is_sent_on_reconnection()
    {
        game.StopBackend();
        Ask(new ReadLeaderboardReq("de"));
        Ask(new ReadConfigReq());
        Ask(new PushProfileReq(0, 1, 0));
        Assert.Equal(["4de ERROR", "2 ERROR"], heard);

        game.Run(1);
        game.Backend.Start();
        game.Run(3.9f);
        Assert.False(ServerConnection.isConnected);
        game.Run(0.5f);
        Assert.Equal(["4de ERROR", "2 ERROR", "2 SUCCESS"], heard.Where(reply => reply[0] != '3'));
        Assert.DoesNotContain(new PushProfileReq(0, 1, 0).ToJson(), game.Socket.Sent);
        Assert.Equal(["WS Closed: StatusCode: Abnormal, Reason: ", "WS Error: Nobody answers at ws://127.0.0.1:1/socket"],
            OnlineGame.ReportedLosses());
    }

    [Fact]
    public void A_profile_beyond_the_last_level_is_never_sent()
    {
        game.Socket.Sent.Clear();
        Ask(new PushProfileReq(0, PlayerStatus.HighestLevel + 1, 0));
        game.Run(1);
        Assert.Empty(game.Socket.Sent.Concat(heard));
    }

    [Fact]
    public void The_connection_is_pinged_and_reopened_but_not_during_a_level()
    {
        ServerConnection.OnPingSuccess.Add(() => heard.Add("pong"));
        game.Run(20);
        Assert.Equal(2, heard.Count);

        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Run(20);
        game.Backend.World.Switches.DropSockets();
        game.Run(20);
        Assert.Equal((2, false), (heard.Count, ServerConnection.isConnected));
    }

    [Fact]
    public void A_caller_with_a_time_limit_is_told_when_it_ends_and_still_gets_a_late_reply()
    {
        game.Backend.World.Switches.Hold();
        Ask(new ReadConfigReq());
        ServerConnection.CheckTimeoutRequest(WSCommand.READ_CONFIG);
        game.Run(Connection.MaxRequestTime + 0.1f);
        game.Backend.World.Switches.Release();
        game.Step();
        Assert.Equal(["2 ERROR", "2 SUCCESS"], heard);
    }

    [Theory]
    [InlineData(500, """{"status":9}""", "SERVER_MAINTAIN")]
    [InlineData(200, "<html>", "")]
    [InlineData(0, null, "ERROR")]
    public void Only_the_body_of_an_http_reply_counts_and_it_must_arrive_within_five_seconds(int status, string? body, string outcome)
    {
        game.Host.Http.Answer = _ => body == null ? null : new(status, body);
        ServerConnection.SendHttpRequest(null, new PingHttpRequest(), reply => heard.Add($"{reply.Status}"));
        game.Run(5.1f);
        Assert.Equal(outcome, string.Concat(heard));
    }

    [Fact]
    public void Calls_for_events_carry_the_token()
    {
        var (id, today) = (PlayerStatus.Instance.Id, AsynDateTime.GoogleNow);
        ServerConnection.SendHttpRequest(null, new ReadRandomProfileRequest(ClientEventType.SurvivalBattle, id, 20, today),
            reply => heard.Add($"{((EventResponse)reply).data!.Items.Count} players"));
        game.Run(0.1f);
        Assert.Equal(["20 players"], heard);
    }

    [Theory]
    [InlineData("""{"status":0}""", 500, true, 1)]
    [InlineData("rubbish", 200, true, 2)]
    [InlineData("""{"status":1}""", 500, false, 4)]
    public void The_network_is_open_when_the_server_or_the_probe_answers(string ping, int probe, bool isOpen, int calls)
    {
        game.Host.Http.Calls.Clear();
        game.Host.Http.Answer = call => call.BodyText == null ? new(probe) : new(200, ping);
        ServerConnection.CheckNetworkOpen(open => heard.Add($"{open}"));
        ServerConnection.CheckNetworkOpen(_ => heard.Add("second"));
        game.Run(1);
        Assert.Equal(($"{isOpen}", calls, false), (Assert.Single(heard), game.Host.Http.Calls.Count, ServerConnection.CheckingNetwork));
        Assert.Equal(isOpen, Connection.IsNetworkOpen);
    }

    [Theory]
    [InlineData(1, "error")]
    [InlineData(7, "auth_fail")]
    [InlineData(0, "unknown")]
    [InlineData(11, "unknown")]
    public void Each_kind_of_failure_has_its_own_message(int state, string text)
    {
        Connection.ShowErrorText((ResponeState)state);
        Assert.Contains(game.Texts(), shown => shown.key == $"text_popup_internet_{text}");
    }

    void Ask(RequestBase request) => ServerConnection.SendRequest(null, request, reply => heard.Add($"{request.Key} {reply.State}"));

    SceneObject Sender() => game.Runtime.Scenes.Persistent.Add(new SceneObject("Sender"));

    sealed class Quiet : Component;
}
