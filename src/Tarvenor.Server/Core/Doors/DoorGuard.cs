using System.Net;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Rejects requests from web pages. Only programs on this machine, or clients that use the configured listen address, may connect.</summary>
sealed class DoorGuard(string? listen)
{
    public const long LargestBody = 1 << 20;

    public async Task Pass(HttpContext http, RequestDelegate next)
    {
        if (IsWelcome(http.Request)) await next(http);
        else http.Response.StatusCode = StatusCodes.Status403Forbidden;
    }

    /// <summary>True if a request's body was too large or incomplete. The web server handles these errors itself.</summary>
    public static bool IsBrokenTransfer(Exception e) => e is BadHttpRequestException or ConnectionResetException or OperationCanceledException;

    /// <summary>Browsers send the origin of the requesting page; game clients do not.</summary>
    bool IsWelcome(HttpRequest request) =>
        !request.Headers.ContainsKey("Origin") && IsKnown(request.Host.Host);

    bool IsKnown(string host) =>
        host.Equals("localhost", StringComparison.OrdinalIgnoreCase) || host == listen
            || IPAddress.TryParse(host.Trim('[', ']'), out var address) && IPAddress.IsLoopback(address);
}
