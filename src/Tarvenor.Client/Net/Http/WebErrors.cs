/*
 * Turns a status or an exception into the error text of a `WebAnswer`. `MasterErrors` searches
 * such texts for phrases like "resolve host", "timed out" and "refused", so a new wording here can
 * change the error name that it finds.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Authentication;

namespace Tarvenor.Net.Http;

/// <summary>Describes failed requests in fixed English texts. The login recognises the kind of failure by them, so they must not be localized.</summary>
static class WebErrors
{
    /// <summary>
    /// Status 404 with the reason "Not Found" gives "404 Not Found". Without a reason the trimming
    /// leaves "404".
    /// </summary>
    public static string Describe(HttpStatusCode status, string? reason) => $"{(int)status} {reason}".TrimEnd();

    /// <summary>
    /// The first matching arm wins. A socket error is found both on its own and directly inside
    /// another exception.
    /// </summary>
    public static string Describe(Exception error) => error switch
    {
        HttpRequestException { HttpRequestError: HttpRequestError.NameResolutionError } => "Could not resolve host",
        HttpRequestException { InnerException: AuthenticationException inner } => $"Secure connection failed: {inner.Message}",
        { InnerException: SocketException socket } => Describe(socket),
        SocketException socket => Describe(socket),
        _ => error.Message,
    };

    static string Describe(SocketException error) => error.SocketErrorCode switch
    {
        SocketError.HostNotFound or SocketError.NoData or SocketError.TryAgain => "Could not resolve host",
        SocketError.ConnectionRefused => "Connection refused",
        SocketError.TimedOut => "Connection timed out",
        SocketError.NetworkUnreachable or SocketError.HostUnreachable or SocketError.NetworkDown => "Network unreachable",
        _ => error.Message,
    };
}
