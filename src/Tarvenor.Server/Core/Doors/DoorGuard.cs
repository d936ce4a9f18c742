using System.Net;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Doors;

/// Keeps web pages out: only programs on this machine, or on the address that was opened on purpose, may speak to the server.
sealed class DoorGuard(string? listen)
{
    public const long LargestBody = 1 << 20;

    public async Task Pass(HttpContext http, RequestDelegate next)
    {
        if (IsWelcome(http.Request)) await next(http);
        else http.Response.StatusCode = StatusCodes.Status403Forbidden;
    }

    /// True if a request's body was too large or never arrived in full. The web server deals with these itself.
    public static bool IsBrokenTransfer(Exception e) => e is BadHttpRequestException or ConnectionResetException or OperationCanceledException;

    /// Browsers name the page that asks; no client of ours does.
    bool IsWelcome(HttpRequest request) =>
        !request.Headers.ContainsKey("Origin") && IsKnown(request.Host.Host);

    bool IsKnown(string host) =>
        host.Equals("localhost", StringComparison.OrdinalIgnoreCase) || host == listen
            || IPAddress.TryParse(host.Trim('[', ']'), out var address) && IPAddress.IsLoopback(address);
}
