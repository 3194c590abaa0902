namespace Velkora.Protocol;

/// <summary>A frame that the game sends. In all messages, the fields have the same names and the same order as on the wire.</summary>
public abstract class RequestBase(string code)
{
    public string c = code;

    /// <summary>Identifies the reply to this request, which has the same key.</summary>
    public virtual string Key => c;

    public string ToJson() => Json.Write(this);
}
