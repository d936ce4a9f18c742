/*
 * Sends claims of mission rewards and hands each mission that arrives to MissionsResponseSignal,
 * whose command updates the model.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// <summary>Claims the rewards of missions, and passes on the progress that the server sends.</summary>
public sealed class MissionsService : TvService, IMissionsService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Mission)];

    /// <summary>
    /// Shared by the claims: each call of Claim overwrites the id of the one before.
    /// </summary>
    readonly Req.ClaimMissionReward m_requestObject = new();

    [Inject] public MissionsResponseSignal MissionsResponse { get; set; }

    public override string ServiceName => "missions";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Mission> Claim(string missionId)
    {
        m_requestObject.missionID = missionId;
        return SendRequest<Resp.Mission>("claim", m_requestObject);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.Mission mission) return;
        // The signal goes out before the claim's promise is settled.
        MissionsResponse.Dispatch(mission, action);
        ResolvePromise(mission);
    }
}
