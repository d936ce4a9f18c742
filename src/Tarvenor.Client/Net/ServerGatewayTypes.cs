namespace Tarvenor.Net;

/// <summary>The injection names of the gateways.</summary>
public static class ServerGatewayTypes
{
    public const string DEFAULT = "";
    public const string MASTER = "master";
}
