/*
 * Names the media types of bodies in one place; `MasterServerGateway`, for example, takes its JSON
 * type from here.
 */
namespace Tarvenor.Net;

public static class HttpContentTypes
{
    public const string APPLICATION_OCTET_STREAM = "application/octet-stream";
    public const string APPLICATION_WWW_FORM = "application/x-www-form-urlencoded";
    public const string APPLICATION_PROTOBUF = "application/x-protobuf";
    public const string APPLICATION_JSON = "application/json";
    public const string TEXT_PLAIN = "text/plain";
}
