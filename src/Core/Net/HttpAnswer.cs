using System.Text;

namespace Velkora.Core.Net;

/// <summary>What came back from a server, or why nothing did.</summary>
public sealed class HttpAnswer(int status, byte[] bytes, params (string Name, string Value)[] headers)
{
    public HttpAnswer(int status, string text = "", params (string Name, string Value)[] headers)
        : this(status, Encoding.UTF8.GetBytes(text), headers) { }

    public HttpAnswer(Exception error) : this(0) => Error = error;

    public int Status { get; } = status;
    public byte[] Bytes { get; } = bytes;
    public IReadOnlyList<(string Name, string Value)> Headers { get; } = headers;
    public Exception? Error { get; }
}
