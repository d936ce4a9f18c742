namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tags of the network code.</summary>
[LoggerTag]
public enum NetworkLoggerEnum
{
    Network_Http = 0,
    Network_QuickwireWebsocket = 1,
    Network_NetWebsocket = 2,
    Network_CoreSocketStomp = 3,
    Network_SocketStomp = 4,
    Network_SocketStompPromises = 5,
}
