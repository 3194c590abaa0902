using System.Diagnostics;
using System.Net;
using System.Net.WebSockets;

namespace Velkora.Backend.Tests;

public sealed class ServerTests : IDisposable
{
    readonly TestFolder folder = new();
    readonly List<LogLine> lines = [];

    public void Dispose()
    {
        folder.Dispose();
        Assert.Empty(lines);
    }

    [Fact]
    public async Task A_call_before_the_start_waits_and_web_pages_are_turned_away()
    {
        using var server = Make();
        var early = RealSocket.Http.GetAsync(new Uri(server.Address, Paths.Time));
        await server.Start();
        Assert.Equal(new ManualClock().UtcNow, (await early).Headers.Date!.Value.UtcDateTime);

        foreach (var (path, header, body, status, text) in ((string, string?, string?, int, string)[])
        [
            (Paths.Country, null, null, 200, "{\"country\":\"de\"}"),
            (Paths.CountryCode, null, null, 200, "de"),
            (Paths.Api, null, null, 404, "There is no such page."),
            (Paths.Api, null, new string(' ', World.LargestBody + 1), 413, ""),
            (Paths.Api, "Origin: http://localhost", "{\"command\":\"p\"}", 403, ""),
            (Paths.Socket, "Origin: null", null, 403, ""),
            (Paths.Time, "Host: 127.0.0.1.example", null, 403, ""),
        ])
        {
            using var request = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, new Uri(server.Address, path));
            if (body != null) request.Content = new StringContent(body);
            if (header?.Split(": ") is [var name, var value]) request.Headers.Add(name, value);
            using var answer = await RealSocket.Http.SendAsync(request);
            Assert.Equal(((HttpStatusCode)status, text), (answer.StatusCode, await answer.Content.ReadAsStringAsync()));
        }
    }

    [Fact]
    public async Task Replies_keep_their_order_and_the_last_save_survives_a_shutdown()
    {
        var server = Make();
        await server.Start();
        var account = await RealSocket.SignUp(server.Address);
        using var leaving = await RealSocket.LogIn(account);
        using var staying = await RealSocket.LogIn(account);

        RequestBase[] burst = [new ReadLeaderboardReq(""), new PingReq(), new JoinRoyalLeagueReq(1), new LoadGameReq()];
        foreach (var request in burst) await leaving.Send(request);
        foreach (var request in burst) Assert.Equal(request.Key, (await leaving.Receive())!.Key);
        await leaving.Send(new SaveGameReq("last"));
        await leaving.Close();
        var stopping = Task.Run(server.Dispose);
        Assert.Null(await staying.Receive());
        await staying.Close();
        await stopping;

        Assert.Equal(WebSocketCloseStatus.NormalClosure, staying.CloseStatus);
        using var after = new TestWorld(folder);
        Assert.Equal("last", after.World.Saves.Of(account.id));
    }

    [Fact]
    public async Task A_socket_that_sends_too_much_or_reads_nothing_is_closed()
    {
        using var server = Make();
        await server.Start();
        var account = await RealSocket.SignUp(server.Address);

        using var huge = await RealSocket.LogIn(account);
        Assert.Null(await huge.Ask(new SaveGameReq(new string('x', World.LargestFrame))));
        using var binary = await RealSocket.LogIn(account);
        await binary.Send(Json.Bytes(new PingReq()), WebSocketMessageType.Binary);
        Assert.Null(await binary.Receive());

        const int Asked = 300;
        using var deaf = await RealSocket.LogIn(account);
        await deaf.Ask(new SaveGameReq(new string('x', Saves.MaxLength)));
        for (int i = 0; i < Asked; i++) await deaf.Send(new LoadGameReq());
        await deaf.Send(new SaveGameReq("asked"));
        while (await server.Ask(world => world.OpenSockets > 0 && world.Saves.Of(account.id) != "asked")) await Task.Delay(10);
        int answered = 0;
        while (await deaf.Receive() != null) answered++;
        Assert.InRange(answered, 0, Asked - 1);
    }

    [Fact]
    public async Task A_full_server_or_database_refuses_requests_with_one_line_each_in_the_log()
    {
        using var server = Make(maxSockets: 1);
        await server.Start();
        var account = await RealSocket.SignUp(server.Address);
        using var only = await RealSocket.LogIn(account);
        await Assert.ThrowsAsync<WebSocketException>(() => RealSocket.LogIn(account));

        await server.Ask(world => TestWorld.StoreOf(world).Number($"PRAGMA max_page_count = 1"));
        Assert.Equal(ResponeState.ERROR, (await only.Ask(new SaveGameReq(new string('x', Saves.MaxLength))))!.State);
        Assert.Equal(2, lines.Count);
        Assert.All(lines, line => Assert.DoesNotContain('\n', line.Text));
        lines.Clear();
    }

    [Fact]
    public async Task A_port_or_a_folder_in_use_is_refused_and_a_damaged_file_is_set_aside()
    {
        folder.Write("backend.db", new string('x', 5000));
        using var first = Make();
        await first.Start();
        Assert.Contains("backend.unreadable-1.db", Assert.Single(lines).Text);
        lines.Clear();

        Assert.Throws<IOException>(() => Make(first.Address.Port));
        using var second = Make();
        Assert.Contains("already running", (await Assert.ThrowsAsync<IOException>(second.Start)).Message);
        await Assert.ThrowsAsync<HttpRequestException>(() => RealSocket.SignUp(second.Address));
    }

    [Theory]
    [InlineData("--port", "--port needs a value.")]
    [InlineData("--port 70000", "70000 isn't a valid value for --port.")]
    [InlineData("--fast", "Unknown option --fast. Use --help to see them all.")]
    public async Task An_invalid_option_is_reported_with_the_reason(string options, string reason)
    {
        using var program = StartAlone(options.Split(' '));
        Assert.Equal(reason, (await program.StandardError.ReadToEndAsync()).Trim());
    }

    [Fact]
    public async Task A_server_killed_at_any_moment_keeps_everything_that_it_acknowledged()
    {
        for (int round = 0; round < RunCount.Of("VELKORA_BACKEND_KILLS", defaultCount: 2); round++)
        {
            using var program = StartAlone();
            var (account, acknowledged) = await SaveUntilKilled(program);
            string written = await program.StandardOutput.ReadToEndAsync() + await program.StandardError.ReadToEndAsync();
            await program.WaitForExitAsync();

            Assert.Equal("", written);
            Assert.All(Directory.GetFiles(folder), file => Assert.DoesNotContain(account.token, File.ReadAllText(file)));
            using var after = new TestWorld(folder);
            string save = after.World.Saves.Of(account.id);
            int number = int.Parse(save.Split(' ')[0]);
            Assert.Equal(Save(number), save);
            Assert.InRange(number, acknowledged, int.MaxValue);
        }
    }

    /// <summary>Keeps several saves under way at all times, so that the program is killed in the middle of one.</summary>
    static async Task<(SignInData Account, int Acknowledged)> SaveUntilKilled(Process program)
    {
        const int UnderWay = 8;
        try
        {
            var account = await RealSocket.SignUp(new((await program.StandardOutput.ReadLineAsync())!.Split(' ')[^1]));
            using var socket = await RealSocket.LogIn(account);
            int acknowledged = 0, end = Random.Shared.Next(1, 400);
            for (int number = 1; number <= UnderWay; number++) await socket.Send(new SaveGameReq(Save(number)));
            while (await socket.Receive() is SaveGameRes)
            {
                await socket.Send(new SaveGameReq(Save(++acknowledged + UnderWay)));
                if (acknowledged == end) program.Kill();
            }
            Assert.InRange(acknowledged, end, int.MaxValue);
            return (account, acknowledged);
        }
        finally { program.Kill(); }
    }

    static string Save(int number) => string.Concat(Enumerable.Repeat($"{number} ", number % 50 * 100 + 1));

    Process StartAlone(params string[] more)
    {
        string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        return Process.Start(new ProcessStartInfo(dotnet, [typeof(World).Assembly.Location, "--port", "0", "--data", folder, .. more])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" }, // a killed program would leave its debugger's files behind
        })!;
    }

    Server Make(int port = 0, int maxSockets = 9)
    {
        var options = new WorldOptions { Folder = folder, Country = "de", MaxSockets = maxSockets };
        options.Log.Written += lines.Add;
        return new(new ManualClock(), options, port);
    }
}
