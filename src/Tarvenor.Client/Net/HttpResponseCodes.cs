namespace Tarvenor.Net;

public static class HttpResponseCodes
{
    public const int SUCCESS = 200;
    public const int FOUND = 302;
    public const int BAD_REQUEST = 400;
    public const int NOT_FOUND = 404;
}
