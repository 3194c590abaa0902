using static Velkora.Protocol.HttpResStatus;

namespace Velkora.Backend.Tests;

public sealed class AccountTests : IDisposable
{
    const string Fresh = "0123456789abcdef";

    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_bare_id_opens_its_account_only_until_the_first_login()
    {
        var lost = test.QuickPlay(Fresh).data!;
        var first = test.QuickPlay(Fresh).data!;
        Assert.Equal((Fresh, 1, 4, "ws://127.0.0.1:9/socket"), (first.id, first.isNew, first.aT, first.wsUrls.Single()));
        Assert.Equal(ResponeState.AUTHEN_FAIL, new TestClient(test.World, Fresh, lost.token).LogIn().State);

        var login = Assert.IsType<LoginRes>(new TestClient(test.World, Fresh, first.token).LogIn());
        Assert.Equal("Player1001", login.d.Name);
        Assert.Equal(TOKEN_INVALID, test.QuickPlay(Fresh).Status);
        var again = test.QuickPlay(Fresh, first.token).data!;
        Assert.Equal((0, first.token, 1), (again.isNew, again.token, test.World.Accounts.Count));
    }

    [Fact]
    public void Nobody_can_post_as_another_player()
    {
        var (me, other) = (test.Join(), test.Join());
        (HttpRequestBase Request, string? Token, HttpResStatus Status)[] cases =
        [
            (new PingHttpRequest(), null, SUCCESS),
            (new QuickPlayRequest(other.Id, default), me.Token, TOKEN_INVALID),
            (new QuickPlayRequest(Fresh, default), me.Token, USER_NOT_FOUND),
            (new QuickPlayRequest("simulated-1", default), null, TOKEN_INVALID),
            (new QuickPlayRequest("fakeId_0123456789", default), null, ERROR),
            (new QuickPlayRequest("short", default), null, ERROR),
            (new TokenSignInRequest(me.Id, me.Token, default), me.Token, SUCCESS),
            (new TokenSignInRequest(me.Id, me.Token, default), null, TOKEN_INVALID),
            (new TokenSignInRequest(me.Id, other.Token, default), me.Token, TOKEN_INVALID),
            (new GoogleRequest(me.Id, "any", default), me.Token, ACTION_INVALID),
            (new LinkFacebookRequest("any", "any", me.Id, me.Token), me.Token, ACTION_INVALID),
            (new PushEventRequest(default, other.Id, 5, default), me.Token, TOKEN_INVALID),
            (new ReadEventRequest(1, me.Id), null, TOKEN_INVALID),
            (new ReadRandomProfileRequest(default, me.Id, 101, default), me.Token, ERROR),
        ];
        Assert.All(cases, row =>
        {
            var reply = test.Post(row.Request, row.Token);
            Assert.Equal(row.Status, reply.Status);
            if (row.Status != SUCCESS) Assert.Null((reply as SignInResponse)?.data);
        });
        Assert.Equal(2, test.World.Accounts.Count);
    }

    [Fact]
    public void Every_request_needs_a_login_and_unsupported_ones_are_refused()
    {
        string[] unserved = ["6", "7", "8", "9", "`", "~", "h", "$", "ay", "^", "a0", "aq", "r", "u", "w"];
        foreach (var (request, _, _) in Wire.Frames.Where(row => row.Request is not (LoginReq or ReadProfileReq)))
        {
            var visitor = test.Connect();
            Assert.Equal(ResponeState.LOGIN_REQUIRE, visitor.Send(request)!.State);
            visitor.LogIn();
            var reply = visitor.Send(request)!;
            bool isRefused = unserved.Contains(request.c) || request is LeaveClanReq or AskJoinClanReq; // no team, or too low a level
            Assert.Equal((request.c, isRefused), (reply.Cmd, reply.State == ResponeState.UNSUCCESS));
        }
    }

    [Fact]
    public void A_socket_speaks_for_whoever_logged_in_last()
    {
        var (first, second) = (test.Join(), test.Join());
        first.Send(new SaveGameReq("first's"));
        first.Send(new LoginReq(second.Id, "", 0, second.Token, ""));
        Assert.Equal("", first.Ask<LoadGameDataRes>(new LoadGameReq()).Data);

        Assert.Equal(ResponeState.AUTHEN_FAIL, first.Send(new LoginReq(first.Id, "", 0, second.Token, ""))!.State);
        Assert.Equal(ResponeState.LOGIN_REQUIRE, first.Send(new SaveGameReq("nobody's"))!.State);
        second.Send(new LogoutReq());
        Assert.Equal(ResponeState.LOGIN_REQUIRE, second.Send(new LoadGameReq())!.State);
    }

    [Fact]
    public void Profile_and_save_survive_a_restart_and_a_login_from_an_empty_device()
    {
        const string Save = "{\"c\":\"'); DROP TABLE saves; -- ü\\n\0 😀\"}";
        using var folder = new TestFolder();
        TestClient me;
        using (var before = new TestWorld(folder))
        {
            me = before.Join();
            Assert.Equal(0, me.Ask<ReadProfileResData>(new ReadProfileReq(me.Id)).Level);
            me.LogIn(country: "fr");
            me.Send(new PushProfileReq("Zoë\n" + new string('e', 99), 2003, 12, 3, 4, 5, 6, 7, 8, 9));
            me.Send(new SaveGameReq(Save));
        }
        Assert.All(Directory.GetFiles(folder), file => Assert.DoesNotContain(me.Token, File.ReadAllText(file)));

        using var after = new TestWorld(folder);
        me = new(after.World, me.Id, me.Token);
        me.LogIn();
        var read = me.Ask<ReadProfileResData>(new ReadProfileReq(me.Id));
        Assert.Equal((me.Id, "Zoë" + new string('e', 29), "fr", 301), (read.Id, read.Name, read.CountryCode, read.Rank));
        int[] numbers = [read.a, read.lv, read.cp, read.ftw, read.hm, read.hr, read.ccp, read.pS, read.cup];
        Assert.Equal([2003, 12, 3, 4, 5, 6, 7, 8, 9], numbers);
        Assert.Equal(Save, me.Ask<LoadGameDataRes>(new LoadGameReq()).Data);
        Assert.Equal(0, me.Ask<ReadProfileResData>(new ReadProfileReq("fakeId_3")).Level);
        Assert.Equal(ResponeState.INVALID_PARAM, me.Send(new ReadProfileReq(Fresh))!.State);
    }
}
