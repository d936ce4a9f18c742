namespace Tarvenor.Net;

/// Names under which gateways are injected.
public static class ServerGatewayTypes
{
    public const string DEFAULT = "";
    public const string MASTER = "master";
}
