namespace Velkora.Protocol;

public delegate void OnHttpResponseCallback(HttpResponseBase response);

/// <summary>The reply to a POST request. Only its body says what the outcome was.</summary>
public class HttpResponseBase
{
    public string dataTxt = "";
    public int status;

    public HttpResStatus Status => (HttpResStatus)status;

    /// <summary>
    /// Creates the reply that the server sends to a request that it can't read. The game also uses it for requests that failed.
    /// </summary>
    public static HttpResponseBase CreateErrorResponse() => new() { status = (int)HttpResStatus.ERROR };
}

public abstract class HttpResData;
