/*
 * Takes a game request from HTTP to a service and back. Answer splits the path and checks who is
 * calling, Call reads the body and runs the service on the world loop, and the writer sends the
 * resulting message. Exceptions become messages in Call, except for broken transfers, which go on
 * to the web server. A successful login also opens a session, whose cookie later requests must
 * carry.
 */
using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Developer;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Handles all game requests: "/service/method", with a message as the body.</summary>
sealed class GameDoor(WorldLoop loop, ServiceTable services, Sessions sessions, AnswerWriter writer, Action<Exception> log)
{
    const string LOGIN = "login";

    /// <summary>The number of the last push that was sent before a response. From it clients see whether a newer push has overtaken the response.</summary>
    const string PUSHES_SENT = "pushes-sent";

    /// <summary>
    /// SERVER_ERRORS is the group and the others are codes within it. A StorageException gives 1001
    /// if the disk is full and otherwise 1002; other unexpected failures give 1.
    /// </summary>
    const int SERVER_ERRORS = 1, UNEXPECTED = 1, DISK_FULL = 1001, NOT_SAVED = 1002;

    static readonly IReadOnlyDictionary<string, string> s_noForm = new Dictionary<string, string>();

    readonly AutomationLogin _automation = services.Get<AutomationLogin>();

    public async Task Answer(HttpContext http)
    {
        var (service, method) = services.Split(http.Request.Path.Value ?? "");
        var session = sessions.Find(http.Request.Headers.Cookie);
        bool isAutomation = service == AutomationLogin.SERVICE && services.IsDeveloperService(service);
        // Developer automation is admitted by its Authorization header alone, and a session does
        // not help there. Everything else needs a session, except the login service, which is
        // called with player 0 if there is none.
        if (isAutomation ? !_automation.Admits(http.Request.Headers.Authorization) : session == null && service != LOGIN)
        {
            writer.Date(http.Response);
            http.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }
        var answer = await Call(http, service, method, session?.Player ?? 0);
        if (service == LOGIN) GiveSession(http.Response, answer);
        await writer.Write(http.Response, answer);
    }

    /// <summary>Failures are answered with status 200, because clients treat an error status as an expired session and log in again.</summary>
    async Task<Answer> Call(HttpContext http, string service, string method, long player)
    {
        try
        {
            var call = await Read(http.Request, player, method);
            // Stays null if the player has no push connection, and then the header is left out.
            int? pushes = null;
            var answer = await loop.Run(push =>
            {
                // Registered before the service runs, but the counter is read only when the
                // callback does. Reading it here directly would miss the pushes that this very
                // call causes. A counter of 7 gives the header "7".
                push.Then(() => pushes = sessions.ConnectionOf(player)?.Counter);
                return services.Call(service, call, push);
            });
            if (pushes != null) http.Response.Headers[PUSHES_SENT] = $"{pushes}";
            return answer;
        }
        catch (Refusal refusal)
        {
            return refusal.ToMessage();
        }
        catch (StorageException e)
        {
            log(e);
            return new Resp.GameError { errorGroup = SERVER_ERRORS, errorCode = e.IsDiskFull ? DISK_FULL : NOT_SAVED };
        }
        catch (Exception e) when (!DoorGuard.IsBrokenTransfer(e))
        {
            // The wrapper adds the service, method and player to the log; the original exception
            // stays inside with its stack trace.
            log(new InvalidOperationException($"{service}/{method} of player {player} failed", e));
            return new Resp.GameError { errorGroup = SERVER_ERRORS, errorCode = UNEXPECTED };
        }
    }

    static async Task<ServiceCall> Read(HttpRequest request, long player, string method)
    {
        // A form is parsed into fields and the call gets an empty body. For other content types
        // the call gets the raw bytes and no fields.
        if (request.HasFormContentType)
        {
            var form = await request.ReadFormAsync();
            return new(player, method, default, form.ToDictionary(f => f.Key, f => f.Value.ToString()), request.Query, request.Host);
        }
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body);
        return new(player, method, body.ToArray(), s_noForm, request.Query, request.Host);
    }

    void GiveSession(HttpResponse response, Answer answer)
    {
        // LoggedIn is 0 unless the answer logs a player in, so a failed login gets no cookie.
        // Opening a session ends the player's older one.
        if (answer.LoggedIn == 0) return;
        response.Headers.SetCookie = $"SESSION={sessions.Open(answer.LoggedIn)}; Path=/";
        response.Headers["API-VERSION"] = "0.61.0";
    }
}
