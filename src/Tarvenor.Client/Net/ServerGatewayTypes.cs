namespace Tarvenor.Net;

/// The injection names of the gateways.
public static class ServerGatewayTypes
{
    public const string DEFAULT = "";
    public const string MASTER = "master";
}
