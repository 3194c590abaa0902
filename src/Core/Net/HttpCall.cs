using System.Text;

namespace Velkora.Core.Net;

/// <summary>A request to a web server, and its outcome. Routines can wait for it.</summary>
public sealed class HttpCall(string address, string? text, float timeout, (string Name, string Value)[] headers) : IWait
{
    HttpResult? answer;

    public string Address { get; } = address;

    /// <summary>The data to post, or null for a GET request.</summary>
    public byte[]? Body { get; init; } = text == null ? null : Encoding.UTF8.GetBytes(text);

    /// <summary>The <see cref="Body"/> as text.</summary>
    public string? BodyText => Body == null ? null : Encoding.UTF8.GetString(Body);

    /// <summary>Whether the body was given as text. Raw bytes are sent without a content type.</summary>
    public bool IsText { get; } = text != null;

    /// <summary>The number of seconds after which the request fails.</summary>
    public float Timeout { get; } = timeout;

    public IReadOnlyList<(string Name, string Value)> Headers { get; } = headers;

    public bool IsDone => answer != null;

    /// <summary>Whether the server responded with a success status.</summary>
    public bool IsSuccess => Status is >= 200 and < 300;

    /// <summary>The HTTP status code, such as 200 or 404, or 0 if there is no response.</summary>
    public int Status => answer?.Status ?? 0;

    /// <summary>Why there is no response: the server couldn't be reached, or a <see cref="TimeoutException"/>.</summary>
    public Exception? Error => answer?.Error;

    public byte[] Bytes => answer?.Bytes ?? [];
    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>Returns a header of the response, or null if there is none. The name is case-insensitive.</summary>
    public string? Header(string name) =>
        answer?.Headers.FirstOrDefault(header => header.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;

    internal void Complete(HttpResult answer) => this.answer ??= answer;
}
