namespace Velkora.Protocol;

/// <summary>A frame that the server sends, either as a reply or on its own initiative.</summary>
public abstract class ResponseBase
{
    public string c = "";
    public int s;
    public string t = "";

    public string Cmd => c;
    public ResponeState State => (ResponeState)s;
    public string Description => t;

    /// <summary>Identifies the request that this is the reply to, which has the same key.</summary>
    public virtual string Key => c;

    public virtual object? Data() => null;

    public static T FromMsg<T>(string message) where T : ResponseBase => Json.Read<T>(message);

    /// <summary>
    /// Reads a frame as the type that belongs to its code. If the request failed, only the envelope is read. Throws a
    /// <see cref="System.Text.Json.JsonException"/> if the text doesn't match the type.
    /// </summary>
    public static ResponseBase Read(string frame)
    {
        var envelope = FromMsg<StandardRes>(frame);
        var type = envelope.State == ResponeState.SUCCESS ? Commands.Find(envelope.c)?.Reply : null;
        return type == null || type == typeof(StandardRes) ? envelope : (ResponseBase)Json.Read(frame, type);
    }
}

/// <summary>A reply that contains data.</summary>
public abstract class ResponseBase<TData> : ResponseBase where TData : class, new()
{
    public TData d = new();

    public override TData Data() => d;
}

/// <summary>A frame that consists of nothing but the envelope.</summary>
public sealed class StandardRes() : ResponseBase
{
    /// <summary>
    /// Creates a frame that only says that a request failed. The game uses this when there is no reply. The server replaces the
    /// code with that of the request.
    /// </summary>
    public StandardRes(ResponeState state) : this() => (c, s) = (WSCommand.PING, (int)state);
}
