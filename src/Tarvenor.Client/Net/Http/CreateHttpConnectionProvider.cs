using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Http;

/// Creates a provider that adds these headers to every request.
public delegate IConnectionProvider CreateHttpConnectionProvider(Dictionary<string, string>? customHeaders);
