using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Developer;

/// <summary>The requests that "net/fail" has marked to fail. Safe to use from any thread.</summary>
sealed class PlannedFaults(World world, Sessions sessions)
{
    public const int HANG = 0, REFUSE = StatusCodes.Status200OK;

    readonly Dictionary<(long Player, string Path), (int Status, int Times)> _planned = [];
    readonly AnswerWriter _writer = new(world.Clock);

    /// <summary>Replaces an earlier plan for the same address. A `times` of 0 removes it.</summary>
    public void Plan(long player, string path, int status, int times)
    {
        lock (_planned)
        {
            if (times == 0) _planned.Remove((player, path.Trim('/')));
            else _planned[(player, path.Trim('/'))] = (status, times);
        }
    }

    /// <summary>Returns true if the request was made to fail and must not be executed.</summary>
    public async Task<bool> Apply(HttpContext http, CancellationToken stop)
    {
        if (Take(http.Request) is not { } status) return false;
        if (status == REFUSE) await _writer.Write(http.Response, Refusal.WrongState().ToMessage());
        else if (status != HANG) http.Response.StatusCode = status;
        else
        {
            using var end = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted, stop);
            await Task.Delay(Timeout.Infinite, end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            http.Abort();
        }
        return true;
    }

    int? Take(HttpRequest request)
    {
        lock (_planned)
        {
            if (_planned.Count == 0 || sessions.Find(request.Headers.Cookie) is not { } session) return null;
            string path = (request.Path.Value ?? "").Trim('/');
            if (!_planned.TryGetValue((session.Player, path), out var fault)) return null;
            Plan(session.Player, path, fault.Status, fault.Times - 1);
            return fault.Status;
        }
    }
}
