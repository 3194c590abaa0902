using System.Runtime.CompilerServices;

namespace Velkora.Backend.Tests;

/// <summary>A world whose clock stands still on a Thursday at noon until it is moved. Anything it logs fails the test.</summary>
sealed class TestWorld : IDisposable
{
    readonly List<LogLine> lines = [];
    int visitors;

    public TestWorld(string? folder = null)
    {
        var options = new WorldOptions { Folder = folder, Country = "de" };
        options.Log.Written += lines.Add;
        World = new(Clock, options);
    }

    public ManualClock Clock { get; } = new();
    public World World { get; }

    /// <summary>Creates a player with an account, who is logged in.</summary>
    public TestClient Join(int level = 0)
    {
        var visitor = Connect();
        Assert.Equal(ResponeState.SUCCESS, visitor.LogIn().State);
        if (level > 0) visitor.Send(new PushProfileReq(0, level, 0));
        return visitor;
    }

    /// <summary>Creates a player with an account and an open socket.</summary>
    public TestClient Connect()
    {
        string id = $"visitor-{++visitors:D8}";
        return new(World, id, QuickPlay(id).data!.token);
    }

    public SignInResponse QuickPlay(string id, string? token = null) => (SignInResponse)Post(new QuickPlayRequest(id, default), token);

    public HttpResponseBase Post(HttpRequestBase request, string? token = null) => request.ReadReply(Post(request.ToJson(), token));

    public string Post(string body, string? token) =>
        System.Text.Encoding.UTF8.GetString(Ask(Paths.Api, body, token == null ? [] : [Bearer.Header(token)]).Bytes);

    public HttpResult Ask(string path, string? body = null, params (string, string)[] headers) =>
        World.Answer(new("http://127.0.0.1:9" + path, body, 1, headers));

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "store")]
    public static extern ref Database StoreOf(World world);

    public void Dispose()
    {
        World.Dispose();
        Assert.Empty(lines);
    }
}
