/*
 * Asks for a dungeon's details and delivers the answer twice: through a signal, which leads to the
 * model, and through the promise of the caller.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Dungeons;

/// <summary>Sends the request for a dungeon's apostates and dispatches the answer.</summary>
public sealed class DungeonService : TvService, IDungeonService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.DungeonInfo)];

    [Inject] public ResponseDungeonInfoSignal ResponseDungeonInfoSignal { get; set; }

    public override string ServiceName => "dungeon";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.DungeonInfo> RequestDungeonInfo(long id) => Ask<Resp.DungeonInfo>("info", new Req.Placeable { id = id });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // Other responses are ignored and leave the promise pending.
        if (response is not Resp.DungeonInfo info) return;
        // The signal goes out before the promise resolves, so whoever waits for the promise
        // continues after the dispatch.
        ResponseDungeonInfoSignal.Dispatch(info);
        ResolvePromise(info);
    }
}
