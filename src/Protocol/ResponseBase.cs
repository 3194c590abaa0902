namespace Velkora.Protocol;

/// <summary>A frame that the server sends, asked or unasked.</summary>
public abstract class ResponseBase
{
    public string c = "";
    public int s;
    public string t = "";

    public string Cmd => c;
    public ResponeState State => (ResponeState)s;
    public string Description => t;

    /// <summary>It answers the requests with the same key.</summary>
    public virtual string Key => c;

    public virtual object? Data() => null;

    public static T FromMsg<T>(string message) where T : ResponseBase => Json.Read<T>(message);

    /// <summary>
    /// Reads a frame as the record of its code; a failure is never more than its envelope.
    /// Throws a <see cref="System.Text.Json.JsonException"/> when the text doesn't fit.
    /// </summary>
    public static ResponseBase Read(string frame)
    {
        var envelope = FromMsg<StandardRes>(frame);
        var type = envelope.State == ResponeState.SUCCESS ? Commands.Find(envelope.c)?.Reply : null;
        return type == null || type == typeof(StandardRes) ? envelope : (ResponseBase)Json.Read(frame, type);
    }
}

/// <summary>A reply that carries something.</summary>
public abstract class ResponseBase<TData> : ResponseBase where TData : class, new()
{
    public TData d = new();

    public override TData Data() => d;
}

/// <summary>The bare envelope.</summary>
public sealed class StandardRes() : ResponseBase
{
    /// <summary>Says only that a request failed. The game makes one up where none comes; the server puts in the request's code.</summary>
    public StandardRes(ResponeState state) : this() => (c, s) = (WSCommand.PING, (int)state);
}
