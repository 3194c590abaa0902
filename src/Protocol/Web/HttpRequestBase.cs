namespace Velkora.Protocol;

/// <summary>The body of a POST, which names the server's function.</summary>
public class HttpRequestBase(string command = "", Type? responseType = null)
{
    public string command = command;
    [NotStored] public Type responseType = responseType ?? typeof(HttpResponseBase);

    public string ToJson() => Json.Write(this);

    /// <summary>Throws a <see cref="System.Text.Json.JsonException"/> when the text doesn't fit.</summary>
    public HttpResponseBase ReadReply(string body) => (HttpResponseBase)Json.Read(body, responseType);
}

/// <summary>Asks whether the server is there.</summary>
public sealed class PingHttpRequest() : HttpRequestBase(HttpCommand.Ping);
