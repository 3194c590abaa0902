using Velkora.Protocol;

namespace Velkora.Game.Player;

public delegate void OnResponseCallback(ResponseBase response);

/// <summary>Who waits for which reply. The first reply with a key answers all who wait under it.</summary>
sealed class WaitingCallbacks
{
    readonly OrderedDictionary<string, Waiting> byKey = [];
    long sentCount;

    /// <summary>A scene object that is switched off hears nothing, while a component does.</summary>
    public static bool IsListening(IOwner sender) => !sender.IsDestroyed && sender is not SceneObject { IsLive: false };

    public void Add(RequestBase request, IOwner sender, OnResponseCallback callback)
    {
        if (!byKey.TryGetValue(request.Key, out var waiting)) byKey[request.Key] = waiting = new(request.c);
        waiting.Callers.Add((sender, callback));
    }

    public void MarkSent(RequestBase request) => byKey.GetValueOrDefault(request.Key)?.SentNumber ??= ++sentCount;

    /// <summary>What was sent won't be answered any more. Its callers wait on, for the reply to a later request.</summary>
    public void OnConnectionLost()
    {
        foreach (var waiting in byKey.Values) waiting.SentNumber = null;
    }

    public void Answer(ResponseBase reply)
    {
        if (byKey.Remove(KeyOf(reply), out var waiting)) waiting.Call(reply);
    }

    /// <summary>They go on waiting, too.</summary>
    public void Notify(string key, ResponseBase reply) => byKey.GetValueOrDefault(key)?.Call(reply);

    /// <summary>A refusal bears only its code. As the server answers in order, it is meant for the oldest request with that code.</summary>
    string KeyOf(ResponseBase reply) => reply.State == ResponeState.SUCCESS
        ? reply.Key
        : byKey.Keys.Where(key => byKey[key].Code == reply.c).MinBy(key => byKey[key].SentNumber ?? long.MaxValue) ?? reply.Key;

    sealed class Waiting(string code)
    {
        public string Code => code;
        public long? SentNumber { get; set; }
        public List<(IOwner Sender, OnResponseCallback Callback)> Callers { get; } = [];

        /// <summary>A sender's callbacks follow each other, whoever else has asked in between.</summary>
        public void Call(ResponseBase reply)
        {
            foreach (var (sender, callback) in Callers.GroupBy(caller => caller.Sender).SelectMany(same => same).ToArray())
                if (IsListening(sender)) SafeInvokeUtil.SafeInvoke(() => callback(reply));
        }
    }
}
