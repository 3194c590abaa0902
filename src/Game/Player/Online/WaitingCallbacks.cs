using Velkora.Protocol;

namespace Velkora.Game.Player;

public delegate void OnResponseCallback(ResponseBase response);

/// <summary>The callbacks that are waiting for replies. The first reply with a key goes to all callbacks waiting for that key.</summary>
sealed class WaitingCallbacks
{
    readonly OrderedDictionary<string, Waiting> byKey = [];
    long sentCount;

    /// <summary>Returns whether a sender still receives replies. An inactive scene object doesn't, but a component on one does.</summary>
    public static bool IsListening(IOwner sender) => !sender.IsDestroyed && sender is not SceneObject { IsLive: false };

    public void Add(RequestBase request, IOwner sender, OnResponseCallback callback)
    {
        if (!byKey.TryGetValue(request.Key, out var waiting)) byKey[request.Key] = waiting = new(request.c);
        waiting.Callers.Add((sender, callback));
    }

    public void MarkSent(RequestBase request) => byKey.GetValueOrDefault(request.Key)?.SentNumber ??= ++sentCount;

    /// <summary>
    /// Called when the connection is lost. Requests that have been sent won't be answered any more, but their callbacks keep waiting, for
    /// the reply to a later request.
    /// </summary>
    public void OnConnectionLost()
    {
        foreach (var waiting in byKey.Values) waiting.SentNumber = null;
    }

    public void Answer(ResponseBase reply)
    {
        if (byKey.Remove(KeyOf(reply), out var waiting)) waiting.Call(reply);
    }

    /// <summary>Passes a reply to the callbacks that are waiting for this key, and keeps them waiting.</summary>
    public void Notify(string key, ResponseBase reply) => byKey.GetValueOrDefault(key)?.Call(reply);

    /// <summary>
    /// Returns the key that a reply belongs to. An error only names its code. As the server answers in order, it belongs to the oldest
    /// request with that code.
    /// </summary>
    string KeyOf(ResponseBase reply) => reply.State == ResponeState.SUCCESS
        ? reply.Key
        : byKey.Keys.Where(key => byKey[key].Code == reply.c).MinBy(key => byKey[key].SentNumber ?? long.MaxValue) ?? reply.Key;

    sealed class Waiting(string code)
    {
        public string Code => code;
        public long? SentNumber { get; set; }
        public List<(IOwner Sender, OnResponseCallback Callback)> Callers { get; } = [];

        /// <summary>Calls the callbacks, grouped by sender.</summary>
        public void Call(ResponseBase reply)
        {
            foreach (var (sender, callback) in Callers.GroupBy(caller => caller.Sender).SelectMany(same => same).ToArray())
                if (IsListening(sender)) SafeInvokeUtil.SafeInvoke(() => callback(reply));
        }
    }
}
