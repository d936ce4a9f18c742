/*
 * Names the headers the socket server uses beside standard STOMP, together with the protocol
 * version and the one fixed subscription id.
 */
namespace Tarvenor.Net.Sockets;

/// <summary>Headers that the socket server adds to STOMP.</summary>
public static class CoreStompSocketConstants
{
    public const string
        HEADER_PLUGIN = "X-SocketServer-Plugin", HEADER_PLUGIN_METHOD = "X-SocketServer-Method", HEADER_TOPIC = "X-SocketServer-Topic",
        HEADER_CORRELATION = "X-Correlation", HEADER_UUID = "X-UUID", STOMP_SERVER_API_VERSION = "1.2", STOMP_SUBSCRIBE_CHANNEL = "sub-0";
}
