namespace Tarvenor.Net;

public static class HttpResponseCodes
{
    public const int SUCCESS = 200;
    public const int FOUND = 302;
    public const int BAD_REQUEST = 400;
    public const int NOT_FOUND = 404;

    /// <summary>Whether the server no longer knows the player. He cannot go on without a new login.</summary>
    public static bool IsOfEndedSession(int status) => status is FOUND or 401;

    /// <summary>Whether a proxy has answered for a server that it cannot reach, for example while that starts anew.</summary>
    public static bool IsOfProxy(long status) => status is 502 or 503 or 504;
}
