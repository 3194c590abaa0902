using System.Net.WebSockets;
using System.Text;

namespace Velkora.Backend.Tests;

/// <summary>A player on a socket of a server that really listens.</summary>
sealed class RealSocket : IDisposable
{
    public static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false });

    readonly ClientWebSocket socket = new();
    readonly CancellationTokenSource timeout = new(TimeSpan.FromMinutes(1));

    public WebSocketCloseStatus? CloseStatus => socket.CloseStatus;

    public static async Task<SignInData> SignUp(Uri server)
    {
        var request = new QuickPlayRequest($"{Guid.NewGuid()}", default);
        using var answer = await Http.PostAsync(new Uri(server, Paths.Api), new StringContent(request.ToJson()));
        return ((SignInResponse)request.ReadReply(await answer.Content.ReadAsStringAsync())).data!;
    }

    public static async Task<RealSocket> LogIn(SignInData account)
    {
        var visitor = new RealSocket();
        await visitor.socket.ConnectAsync(new(account.wsUrls[0]), Http, visitor.timeout.Token);
        Assert.IsType<LoginRes>(await visitor.Ask(new LoginReq(account.id, "", 0, account.token, "")));
        return visitor;
    }

    public async Task<ResponseBase?> Ask(RequestBase request)
    {
        await Send(request);
        return await Receive();
    }

    public Task Send(RequestBase request) => Send(Json.Bytes(request));

    /// <summary>Sends a frame. If the server has gone, that only shows when the reply is due.</summary>
    public async Task Send(byte[] frame, WebSocketMessageType type = WebSocketMessageType.Text)
    {
        try { await socket.SendAsync(frame, type, endOfMessage: true, timeout.Token); }
        catch (WebSocketException) { }
    }

    /// <summary>Returns the next reply, skipping everything that comes unasked, or null if the socket has been closed.</summary>
    public async Task<ResponseBase?> Receive()
    {
        var frame = await ReceiveFrame();
        bool isUnasked = frame is { State: ResponeState.SUCCESS } && Commands.Find(frame.c) is { Request: null };
        return isUnasked ? await Receive() : frame;
    }

    async Task<ResponseBase?> ReceiveFrame()
    {
        var (frame, buffer) = (new List<byte>(), new byte[4096]);
        try
        {
            while (await socket.ReceiveAsync(buffer, timeout.Token) is { MessageType: WebSocketMessageType.Text } part)
            {
                frame.AddRange(buffer.AsSpan(0, part.Count));
                if (part.EndOfMessage) return ResponseBase.Read(Encoding.UTF8.GetString([.. frame]));
            }
        }
        catch (WebSocketException) { }
        return null;
    }

    public Task Close() => socket.CloseAsync(WebSocketCloseStatus.NormalClosure, null, timeout.Token);

    public void Dispose()
    {
        socket.Dispose();
        timeout.Dispose();
    }
}
