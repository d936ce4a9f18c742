namespace Tarvenor.Net;

/// Codes with which a web socket is closed.
public static class WebSocketStatusCodes
{
    public const int PROTOCOL_ERROR = 1002;
    public const int POLICY_VIOLATION = 1008;
}
