using System.Collections;

namespace Velkora.Engine.Net;

/// <summary>Simulates servers, for games that run without a network.</summary>
public sealed class ScriptedHttp : Http
{
    public ScriptedHttp() => Server = new(new("http://127.0.0.1:1"), IsBuiltIn: true);

    /// <summary>All requests so far.</summary>
    public List<HttpCall> Calls { get; } = [];

    /// <summary>All sockets created so far.</summary>
    public List<ScriptedSocket> Sockets { get; } = [];

    public override bool IsReachable => IsOnline;

    public bool IsOnline { get; set; } = true;

    /// <summary>
    /// Returns the response to a request, which arrives in the next frame. If it returns null, the request times out. By
    /// default, no server can be reached.
    /// </summary>
    public Func<HttpCall, HttpResult?> Answer { get; set; } = call => new(new HttpRequestException($"Nobody answers at {call.Address}"));

    /// <summary>Returns the server's end for a socket that wants to connect, or null to refuse it. By default, all are refused.</summary>
    public Func<ScriptedSocket, ScriptedSocket.IServerEnd?> Accept { get; set; } = _ => null;

    public override TextSocket Socket(string address)
    {
        Sockets.Add(new ScriptedSocket(address, this));
        return Sockets[^1];
    }

    public override void Dispose()
    {
        foreach (var socket in Sockets) socket.Dispose();
    }

    protected override void Send(HttpCall call)
    {
        Calls.Add(call);
        Runtime.Current.Routines.Start(Reply(call));
    }

    protected override HttpResult SendAndWait(HttpCall call, CancellationToken cancel)
    {
        Calls.Add(call);
        return Answer(call) ?? new(new TimeoutException());
    }

    IEnumerator Reply(HttpCall call)
    {
        var answer = Answer(call);
        yield return answer == null ? Wait.RealSeconds(call.Timeout) : null;
        call.Complete(answer ?? new(new TimeoutException()));
    }
}
