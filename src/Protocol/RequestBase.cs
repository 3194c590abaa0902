namespace Velkora.Protocol;

/// <summary>A frame that the game sends. The fields of all records bear their names on the wire, and stand in its order.</summary>
public abstract class RequestBase(string code)
{
    public string c = code;

    /// <summary>The reply with the same key answers it.</summary>
    public virtual string Key => c;

    public string ToJson() => Json.Write(this);
}
