using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.HelpRequests;

// STAND-IN(alliances): the model is filled at the login only; answers and pushes do not update it.
/// Requests for help: those of the player, and those of other members.
public sealed class HelpRequestsModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.HelpRequest> m_sentRequests;
    readonly ProtobufDictionary<long, Resp.HelpRequest> m_incomingRequests;

    public HelpRequestsModel() => (m_sentRequests, m_incomingRequests) = (new(this, 8), new(this, 8));

    [Inject] public HelpRequestsModelUpdatedSignal UpdateSignal { get; set; }

    public void Initialize(List<Resp.HelpRequest> own, List<Resp.HelpRequest> open)
    {
        m_sentRequests.Clear();
        m_incomingRequests.Clear();
        Records.Apply(this, own, request => m_sentRequests[request.id] = request);
        Records.Apply(this, open, request => m_incomingRequests[request.id] = request);
        UpdateSignal.Dispatch();
    }

    public void ClearIncomingRequests()
    {
        if (m_incomingRequests.Count == 0) return;
        m_incomingRequests.Clear();
        UpdateSignal.Dispatch();
    }

    public ProtobufDictionary<long, Resp.HelpRequest> GetIncoming() => m_incomingRequests;
    public ProtobufDictionary<long, Resp.HelpRequest> GetSent() => m_sentRequests;
}
