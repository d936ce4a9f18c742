using System.Net;

namespace Tarvenor.Net;

/// <summary>The system's proxy, but never for a server on this machine: a proxy elsewhere cannot reach it.</summary>
sealed class ProxyForOthers : IWebProxy
{
    public ICredentials? Credentials { get => HttpClient.DefaultProxy.Credentials; set => HttpClient.DefaultProxy.Credentials = value; }
    public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);
    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
