namespace Tarvenor.Net;

/// Close codes of web sockets (RFC 6455).
public static class WebSocketStatusCodes
{
    public const int PROTOCOL_ERROR = 1002;
    public const int POLICY_VIOLATION = 1008;
}
