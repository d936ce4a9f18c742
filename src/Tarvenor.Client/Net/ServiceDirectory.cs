namespace Tarvenor.Net;

/// Finds the service for what a server sends: by the type of the message, else by the address of the request.
sealed class ServiceDirectory
{
    readonly Dictionary<Type, IService> m_typeToServiceMap = [];
    readonly Dictionary<string, IService> m_genericCallbacks = [];

    /// The first service that asks for a type or a name keeps it.
    public void Add(Type response, IService service) => m_typeToServiceMap.TryAdd(response, service);
    public void Add(string serviceName, IService service) => m_genericCallbacks.TryAdd(serviceName, service);

    public IService? ByType(object response) => m_typeToServiceMap.GetValueOrDefault(response.GetType());

    /// The longest known name counts: names may contain "/", and "alliance" is the beginning of "alliance/building".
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
