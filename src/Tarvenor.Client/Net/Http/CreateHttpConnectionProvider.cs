using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Http;

/// Makes a connection that sends these headers, if any, with every request.
public delegate IConnectionProvider CreateHttpConnectionProvider(Dictionary<string, string>? customHeaders);
