namespace Velkora.Protocol;

/// <summary>The body of a POST request, which names the server function to call.</summary>
public class HttpRequestBase(string command = "", Type? responseType = null)
{
    public string command = command;
    [NotStored] public Type responseType = responseType ?? typeof(HttpResponseBase);

    public string ToJson() => Json.Write(this);

    /// <summary>Parses the reply. Throws a <see cref="System.Text.Json.JsonException"/> if the text doesn't match its type.</summary>
    public HttpResponseBase ReadReply(string body) => (HttpResponseBase)Json.Read(body, responseType);
}

/// <summary>Checks whether the server can be reached.</summary>
public sealed class PingHttpRequest() : HttpRequestBase(HttpCommand.Ping);
