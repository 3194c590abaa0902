namespace Velkora.Backend;

/// <summary>Who posts a request: the token that they show, and where they would find the socket.</summary>
sealed class Caller(string? token, string socketAddress)
{
    public string? Token => token;
    public string SocketAddress => socketAddress;
}
