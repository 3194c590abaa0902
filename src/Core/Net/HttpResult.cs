using System.Text;

namespace Velkora.Core.Net;

/// <summary>A server's response, or the reason why there is none.</summary>
public sealed class HttpResult(int status, byte[] bytes, params (string Name, string Value)[] headers)
{
    public HttpResult(int status, string text = "", params (string Name, string Value)[] headers)
        : this(status, Encoding.UTF8.GetBytes(text), headers) { }

    public HttpResult(Exception error) : this(0) => Error = error;

    public int Status { get; } = status;
    public byte[] Bytes { get; } = bytes;
    public IReadOnlyList<(string Name, string Value)> Headers { get; } = headers;
    public Exception? Error { get; }
}
