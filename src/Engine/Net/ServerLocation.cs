namespace Velkora.Engine.Net;

/// <summary>The location of the game's own server.</summary>
/// <param name="IsBuiltIn">Whether it runs inside the game, on a different port in each run.</param>
public sealed record ServerLocation(Uri Address, bool IsBuiltIn)
{
    /// <summary>A name that is unique to this server and the same in every run.</summary>
    public string Name => IsBuiltIn ? "built-in" : Root;

    string Root => Address.AbsoluteUri.TrimEnd('/');

    /// <summary>Turns a path such as "/time" into an address on this server. A full address stays as it is.</summary>
    public string Join(string address) => address.StartsWith('/') ? Root + address : address;
}
