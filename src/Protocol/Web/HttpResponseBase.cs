namespace Velkora.Protocol;

public delegate void OnHttpResponseCallback(HttpResponseBase response);

/// <summary>The answer to a POST. Its body alone says what came of it.</summary>
public class HttpResponseBase
{
    public string dataTxt = "";
    public int status;

    public HttpResStatus Status => (HttpResStatus)status;

    /// <summary>What the server says to a request that it can't read, and what the game makes up for an exchange that failed.</summary>
    public static HttpResponseBase CreateErrorResponse() => new() { status = (int)HttpResStatus.ERROR };
}

public abstract class HttpResData;
