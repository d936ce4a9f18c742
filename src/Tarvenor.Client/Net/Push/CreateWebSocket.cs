/*
 * Lets connection code obtain an `IWebSocket` without naming its class.
 */
namespace Tarvenor.Net.Push;

public delegate IWebSocket CreateWebSocket(string connectionUrl);
