using System.Net;
using System.Text;
using System.Text.RegularExpressions;
using Xunit.Abstractions;

namespace Velkora.Backend.Tests;

public class MalformedTests(ITestOutputHelper output)
{
    static readonly string[] oddValues =
    [
        "null", "true", "[]", "{}", "\"\"", "-1", "0", "1.5", "1e99", "2147483647", "-2147483648", "99999999999999999999",
        "\"\\ud800\"", "\"\\u0000\"", "\"' OR 1=1; DROP TABLE players; --\"", "\"{0}\"", "\"$value0\"", "[[[[[[[[[[[]]]]]]]]]]]",
        $"\"{new string('é', 3000)}\"",
    ];

    [Theory]
    [InlineData("{'c':'0'}", true)]
    [InlineData("{'c':'0','d':null}", true)]
    [InlineData("{'c':'0','d':7}", true)]
    [InlineData(@"{'c':'0','d':'\ud800'}", true)]
    [InlineData("{'c':'0','d':'LONG'}", true)]
    [InlineData("{'c':'3','n':'Other','lv':9}", true)]
    [InlineData("{'c':'3','n':'Other','a':0,'lv':-9,'cp':0,'ftw':0,'hm':0,'hr':0,'ccp':0,'pS':0,'cup':0}", true)]
    [InlineData("{'c':'c','k':'somebody'}", true)]
    [InlineData("{'c':'4','cc':'world'}", true)]
    [InlineData("{'c':'ap','v':1e99}", true)]
    [InlineData("{'c':'0','d':'half", false)]
    [InlineData("{'c':'b','c':'0','d':''}", false)]
    [InlineData("{'c':0,'d':''}", false)]
    [InlineData("{'c':'save'}", false)]
    [InlineData("['0']", false)]
    [InlineData("", false)]
    public void A_malformed_request_changes_nothing(string text, bool isAFrame)
    {
        using var test = new TestWorld();
        var me = test.Join(level: 5);
        me.Send(new SaveGameReq("kept"));
        string profile = Json.Write(test.World.Profiles.Find(me.Id)!);

        var reply = me.Send(text.Quoted().Replace("LONG", new string('x', Saves.MaxLength + 1)));
        Assert.Equal((isAFrame ? ResponeState.INVALID_PARAM : null, !isAFrame), (reply?.State, me.IsDropped));
        Assert.Equal(("kept", profile), (test.World.Saves.Of(me.Id), Json.Write(test.World.Profiles.Find(me.Id)!)));
        if (isAFrame) Assert.IsType<PingRes>(me.Send(new PingReq()));
    }

    [Fact]
    public async Task Mangled_frames_and_bodies_neither_stop_the_server_nor_damage_its_data()
    {
        using var folder = new TestFolder();
        var (options, lines) = (new WorldOptions { Folder = folder }, new List<LogLine>());
        options.Log.Written += lines.Add;
        SignInData bystander, vandal;
        string lastSave;
        using (var server = new Server(new ManualClock(), options))
        {
            await server.Start();
            (bystander, vandal) = (await RealSocket.SignUp(server.Address), await RealSocket.SignUp(server.Address));
            using (var socket = await RealSocket.LogIn(bystander))
            {
                await socket.Ask(new PushProfileReq("Bystander", 1, 7, 0));
                await socket.Ask(new SaveGameReq("untouched"));
            }
            int count = RunCount.Of("VELKORA_MANGLED_REQUESTS", defaultCount: 2000);
            lastSave = await SendFrames(count / 2, vandal, bystander.id);
            await PostBodies(count / 2, new(server.Address, Paths.Api), vandal, bystander.id);
        }
        Assert.Empty(lines);

        using var after = new TestWorld(folder); // it checks every page of its file, and logs a damaged one
        var profile = after.World.Profiles.Find(bystander.id)!;
        Assert.Equal(("Bystander", 7, "untouched"), (profile.Name, profile.Level, after.World.Saves.Of(bystander.id)));
        Assert.Equal(lastSave, after.World.Saves.Of(vandal.id));
        Assert.Equal(HttpResStatus.SUCCESS, after.QuickPlay(bystander.id, bystander.token).Status);
    }

    /// <summary>Sends mangled frames as the vandal. Returns the vandal's last save that the server accepted.</summary>
    async Task<string> SendFrames(int count, SignInData vandal, string victim)
    {
        var (random, outcomes, lastSave) = (new RandomSource(1), new List<string>(), "");
        string[] all = [.. Wire.Frames.Select(row => row.Text.Replace("'K'", $"'{victim}'").Quoted())];
        string[] mostly = [.. all.Where(frame => Regex.IsMatch(frame, "^.\"c\":\"(c|0|3|4|5|ao|ap|[()!%+_\\[])\""))];
        var socket = await RealSocket.LogIn(vandal);
        for (int i = 0; i < count; i++)
        {
            byte[] frame = Mangle(random.Pick(i % 4 == 0 ? all : mostly), random);
            await socket.Send(frame);
            var reply = await socket.Receive();
            outcomes.Add(reply?.State.ToString() ?? "closed");
            Assert.NotEqual(ResponeState.ERROR, reply?.State);
            if (reply is SaveGameRes) lastSave = Json.Read<SaveGameReq>(frame).d;
            if (reply is not (null or { Cmd: WSCommand.LOGIN or WSCommand.LOGOUT })) continue;
            socket.Dispose();
            socket = await RealSocket.LogIn(vandal);
        }
        socket.Dispose();
        PrintCounts(outcomes);
        return lastSave;
    }

    async Task PostBodies(int count, Uri address, SignInData vandal, string victim)
    {
        var (random, outcomes) = (new RandomSource(2), new List<string>());
        for (int i = 0; i < count; i++)
        {
            string body = random.Pick(Wire.Posts).Text.Replace("'K'", $"'{(i % 3 == 0 ? victim : vandal.id)}'").Quoted();
            using var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = new ByteArrayContent(Mangle(body, random)) };
            if (i % 5 > 0) request.Headers.Authorization = new("Bearer", vandal.token);
            using var answer = await RealSocket.Http.SendAsync(request);
            Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
            outcomes.Add(Json.Read<HttpResponseBase>(await answer.Content.ReadAsStringAsync()).Status.ToString());
        }
        PrintCounts(outcomes);
    }

    /// <summary>
    /// Damages a request. Half of the results are still JSON, with one odd value, so that they get as far as the commands.
    /// </summary>
    static byte[] Mangle(string text, RandomSource random)
    {
        if (random.Range(0, 1) == 0)
        {
            var value = random.Pick(Regex.Matches(text, """(?<=:)("(\\.|[^"\\])*"|[-\w]+)"""));
            return Encoding.UTF8.GetBytes(text[..value.Index] + random.Pick(oddValues) + text[(value.Index + value.Length)..]);
        }
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        int at = random.Range(0, bytes.Length - 1);
        return random.Range(0, 3) switch
        {
            0 => bytes[..at],
            1 => [.. bytes[..at], .. bytes[(at + 1)..]],
            2 => [.. bytes[..at], .. bytes[random.Range(0, at)..]],
            _ => [.. bytes[..at], (byte)random.Range(0, 255), .. bytes[(at + 1)..]],
        };
    }

    void PrintCounts(List<string> outcomes) => output.WriteLine(string.Join(", ", outcomes.CountBy(outcome => outcome)));
}
