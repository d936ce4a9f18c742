using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Http;

/// <summary>Creates a provider that adds these headers to every request.</summary>
public delegate IConnectionProvider CreateHttpConnectionProvider(Dictionary<string, string>? customHeaders);
