using System.Net;

namespace Velkora.Engine.Net;

/// <summary>The system's proxy, but not for this machine: the system would send even those calls to it, where they fail.</summary>
sealed class NonLoopbackProxy : IWebProxy
{
    public ICredentials? Credentials { get => HttpClient.DefaultProxy.Credentials; set => HttpClient.DefaultProxy.Credentials = value; }

    public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);
    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
