using System.Net;

namespace Velkora.Engine.Net;

/// <summary>
/// The system's proxy, but not for calls to this machine. The system would send even those to the proxy, where they fail.
/// </summary>
sealed class NonLoopbackProxy : IWebProxy
{
    public ICredentials? Credentials { get => HttpClient.DefaultProxy.Credentials; set => HttpClient.DefaultProxy.Credentials = value; }

    public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);
    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
