namespace Tarvenor.Net;

/// <summary>Finds the service that handles a response, by the type of the object or by the request's URL.</summary>
sealed class ServiceDirectory
{
    readonly Dictionary<Type, IService> m_typeToServiceMap = [];
    readonly Dictionary<string, IService> m_genericCallbacks = [];

    /// <summary>The first registration of a type or name wins.</summary>
    public void Add(Type response, IService service) => m_typeToServiceMap.TryAdd(response, service);
    public void Add(string serviceName, IService service) => m_genericCallbacks.TryAdd(serviceName, service);

    public IService? ByType(object response) => m_typeToServiceMap.GetValueOrDefault(response.GetType());

    /// <summary>The longest matching name wins: "alliance/building" is a service of its own beside "alliance".</summary>
    public IService? ByUrl(string gatewayUrl, string url)
    {
        if (gatewayUrl.Length == 0 || !url.StartsWith(gatewayUrl, StringComparison.Ordinal)) return null;
        string path = url[gatewayUrl.Length..];
        int query = path.IndexOf('?');
        if (query > 0) path = path[..query];
        string name = string.Join('/', path.Split('/', StringSplitOptions.RemoveEmptyEntries));
        while (name.Length > 0)
        {
            if (m_genericCallbacks.TryGetValue(name, out var service)) return service;
            name = name[..Math.Max(name.LastIndexOf('/'), 0)];
        }
        return null;
    }
}
