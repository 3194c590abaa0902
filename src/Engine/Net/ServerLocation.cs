namespace Velkora.Engine.Net;

/// <summary>Where the game's own server is.</summary>
/// <param name="IsBuiltIn">It runs inside the game, at another port in each run.</param>
public sealed record ServerLocation(Uri Address, bool IsBuiltIn)
{
    /// <summary>The same in every run, and another for every server.</summary>
    public string Name => IsBuiltIn ? "built-in" : Root;

    string Root => Address.AbsoluteUri.TrimEnd('/');

    /// <summary>A path such as "/time" becomes an address of this server. A whole address stays as it is.</summary>
    public string Join(string address) => address.StartsWith('/') ? Root + address : address;
}
