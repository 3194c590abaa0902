using System.Text;

namespace Velkora.Core.Net;

/// <summary>One question to a web server, and what came of it. Routines can wait for it.</summary>
public sealed class HttpCall(string address, string? text, float timeout, (string Name, string Value)[] headers) : IWait
{
    HttpAnswer? answer;

    public string Address { get; } = address;

    /// <summary>What is posted; null when nothing is.</summary>
    public byte[]? Body { get; init; } = text == null ? null : Encoding.UTF8.GetBytes(text);

    /// <summary>The same, read as a text.</summary>
    public string? Sent => Body == null ? null : Encoding.UTF8.GetString(Body);

    /// <summary>It was given as a text. Bare bytes go without a content type.</summary>
    public bool IsText { get; } = text != null;

    public float Timeout { get; } = timeout;
    public IReadOnlyList<(string Name, string Value)> Headers { get; } = headers;

    public bool IsDone => answer != null;

    /// <summary>The server has done what it was asked.</summary>
    public bool IsSuccess => Status is >= 200 and < 300;

    /// <summary>The server's own verdict, such as 200 or 404; 0 without an answer.</summary>
    public int Status => answer?.Status ?? 0;

    /// <summary>Why there is no answer: no way to the server, or a <see cref="TimeoutException"/>.</summary>
    public Exception? Error => answer?.Error;

    public byte[] Bytes => answer?.Bytes ?? [];
    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>A header of the answer, however its name is spelt.</summary>
    public string? Header(string name) =>
        answer?.Headers.FirstOrDefault(header => header.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;

    internal void End(HttpAnswer with) => answer ??= with;
}
