/*
 * Asks the "world_selection" service for the two lists of worlds. The promises carry no value: the
 * lists themselves travel by signal, chosen in HandleResponse by the type of the answer.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.WorldSelection;

/// <summary>Requests the worlds of the player's account.</summary>
public sealed class WorldSelectionService : TvService, IWorldSelectionService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.RegisteredWorldList), typeof(Resp.AvailableWorldList)];

    [Inject] public ResponseRegisteredWorldsSignal RegisteredWorldsSignal { get; set; }
    [Inject] public ResponseAvailableWorldsSignal AvailableWorldsSignal { get; set; }

    public override string ServiceName => "world_selection";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise GetRegisteredWorlds() => Ask("registered_worlds");
    public Promise GetAvailableWorlds() => Ask("available_worlds");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.RegisteredWorldList registered) RegisteredWorldsSignal.Dispatch(registered);
        else if (response is Resp.AvailableWorldList available) AvailableWorldsSignal.Dispatch(available);
        else return;
        // Comes after the dispatch, so what the listeners do at once is done when the caller goes
        // on. Answers of other types have returned before this.
        ResolvePromise();
    }
}
