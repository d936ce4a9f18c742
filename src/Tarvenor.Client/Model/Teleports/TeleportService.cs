/*
 * Sends the random teleport request and spreads its outcome. A Shr.Coordinates answer becomes an
 * IntVector2 on ResponseRandomTeleportSignal, and then resolves the promise with the server's own
 * object. Errors go through HandleError, which announces teleport failures with a signal of their
 * own.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Teleports;

/// <summary>Requests a random teleport, and reports its new tile or its failure.</summary>
public sealed class TeleportService : TvService, ITeleportService
{
    const int ERROR_GROUP = 5, ERROR_CODE_TELEPORT_FAILED = RefusalCode.NO_FREE_TILE, ERROR_CODE_TELEPORT_CITY_FAILED = RefusalCode.TROOPS_AWAY;

    static readonly Type[] s_associatedResponses = [typeof(Shr.Coordinates)];

    [Inject] public MapDataTeleportFailedSignal TeleportFailedSignal { get; set; }
    [Inject] public ResponseRandomTeleportSignal ResponseRandomTeleportSignal { get; set; }

    public override string ServiceName => "teleport";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>
    /// Group and code must both match: NO_FREE_TILE or TROOPS_AWAY under a group other than 5 is
    /// not a teleport failure.
    /// </summary>
    public static bool IsTeleportFailure(Resp.GameError error) =>
        error is { errorGroup: ERROR_GROUP, errorCode: ERROR_CODE_TELEPORT_FAILED or ERROR_CODE_TELEPORT_CITY_FAILED };

    public Promise<Shr.Coordinates> RandomTeleport() => SendRequest<Shr.Coordinates>("random");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Shr.Coordinates tile) return;
        // Dispatched before the promise is resolved, so that listeners have the tile before
        // whoever waits for the answer.
        ResponseRandomTeleportSignal.Dispatch(new(tile.x, tile.y));
        ResolvePromise(tile);
    }

    /// <summary>Returns false, so that the base class still shows the error.</summary>
    protected override bool HandleError(Resp.GameError error)
    {
        if (IsTeleportFailure(error)) TeleportFailedSignal.Dispatch();
        return false;
    }
}
