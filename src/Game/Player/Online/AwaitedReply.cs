using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// A request that a routine can wait for. It completes once, with its reply or, if the connection is lost, with ERROR. Unlike other
/// requests, it isn't kept for later while the socket is closed.
/// </summary>
public sealed class AwaitedReply : IWait
{
    readonly Connection connection = Connection.Instance!;
    ResponseBase? reply;

    /// <param name="timeout">The timeout in seconds, after which the reply is ERROR too.</param>
    public AwaitedReply(RequestBase request, float timeout)
    {
        if (!connection.isConnected) Fail();
        else
        {
            connection.OnServerConnectionClose.Add(Fail);
            connection.SendRequest(null, request, End);
            Runtime.Current.Tweens.After(timeout, Fail, connection).InRealTime();
        }
    }

    public bool IsDone => reply != null;
    public ResponseBase Reply => reply ?? throw new InvalidOperationException("The reply hasn't come yet");

    void Fail() => End(new StandardRes(ResponeState.ERROR));

    void End(ResponseBase result)
    {
        reply ??= result;
        connection.OnServerConnectionClose.Remove(Fail);
    }
}
