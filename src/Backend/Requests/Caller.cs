namespace Velkora.Backend;

/// <summary>The sender of a POST request: the token that they provided, and the address at which they can reach the socket.</summary>
sealed class Caller(string? token, string socketAddress)
{
    public string? Token => token;
    public string SocketAddress => socketAddress;
}
