/*
 * Requests the reinforcement info of one player and hands the answer on in two ways. The signal
 * leads to ReinforcementsModel, which stores the info by player id, and the promise informs
 * whoever made the request.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Reinforcements;

/// <summary>Asks how many troops of others a player's city takes, and passes the answer on.</summary>
public sealed class ReinforcementsService : TvService, IReinforcementsService
{
    public const string SERVICE_NAME = "reinforcement";
    public const string METHOD_INFO = "info";

    static readonly Type[] s_associatedResponses = [typeof(Resp.ReinforcementInfo)];

    public ReinforcementsService() => AllowedConcurrentMethods = [METHOD_INFO];

    [Inject] public ReinforcementInfoReceivedSignal InfoReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.ReinforcementInfo> RequestReinforcementInfo(int playerId) =>
        Ask<Resp.ReinforcementInfo>(METHOD_INFO, new Req.PlayerId { id = playerId });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // Null or another type of response is ignored, and no promise is resolved for it.
        if (response is not Resp.ReinforcementInfo info) return;
        // Dispatched before the promise is resolved, so that storing is triggered before the
        // requester continues.
        InfoReceivedSignal.Dispatch(info);
        ResolvePromise(info);
    }
}
