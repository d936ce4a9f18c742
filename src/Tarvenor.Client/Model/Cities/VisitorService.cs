/*
 * Sends the claim for a chest and sorts the answers by their type. A visit goes out as a signal
 * only, as no request here waits for one. A reward resolves the promise of the claim and then goes
 * out as a signal, whose command stores it in VisitorModel.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Cities;

/// <summary>Claims the visitor's chest, and passes on its contents and the next visits.</summary>
public sealed class VisitorService : TvService, IVisitorService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Visitor), typeof(Resp.VisitorReward)];

    /// <summary>
    /// One object serves each claim; ClaimReward sets its id just before sending.
    /// </summary>
    readonly Req.ClaimReward m_request = new();

    [Inject] public ResponseVisitorChangedSignal VisitorChangedSignal { get; set; }
    [Inject] public ResponseVisitorRewardReceivedSignal RewardReceivedSignal { get; set; }

    public override string ServiceName => "visitor";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.VisitorReward> ClaimReward(long visitorId)
    {
        m_request.id = visitorId;
        return SendRequest<Resp.VisitorReward>("claim", m_request);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.Visitor visitor) VisitorChangedSignal.Dispatch(visitor);
        if (response is not Resp.VisitorReward reward) return;
        // The promise comes before the signal, so code that waits for the claim should use the
        // reward it is given and not count on VisitorModel holding it yet.
        ResolvePromise(reward);
        RewardReceivedSignal.Dispatch(reward);
    }
}
