namespace Tarvenor.Net;

/// <summary>Close codes of web sockets (RFC 6455).</summary>
public static class WebSocketStatusCodes
{
    public const int PROTOCOL_ERROR = 1002;
    public const int POLICY_VIOLATION = 1008;
}
