using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.HelpRequests;

/// <summary>Requests for help: those of the player, and those of other members.</summary>
public sealed class HelpRequestsModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.HelpRequest> m_sentRequests;
    readonly ProtobufDictionary<long, Resp.HelpRequest> m_incomingRequests;

    public HelpRequestsModel() => (m_sentRequests, m_incomingRequests) = (new(this, 8), new(this, 8));

    [Inject] public HelpRequestsModelUpdatedSignal UpdateSignal { get; set; }
    [Inject] public HelpRequestReceivedSignal HelpRequestReceived { get; set; }
    [Inject] public HelpRequestSentSignal HelpRequestSent { get; set; }

    public void Initialize(List<Resp.HelpRequest> own, List<Resp.HelpRequest> open)
    {
        Update(own, incoming: false);
        Update(open, incoming: true);
    }

    /// <summary>Replaces all requests of the player, or all of the others.</summary>
    public void Update(List<Resp.HelpRequest> requests, bool incoming)
    {
        if (incoming) Records.Apply(this, requests, DispatchHelpSentSignal);
        var stored = incoming ? m_incomingRequests : m_sentRequests;
        stored.Clear();
        Records.Apply(this, requests, request => stored[request.id] = request);
        UpdateSignal.Dispatch();
    }

    public void Update(Resp.HelpRequest request, bool incoming)
    {
        if (!incoming) DispatchHelpReceivedSignal(request);
        else if (request.helpers.Count == 0) DispatchHelpSentSignal(request);
        (incoming ? m_incomingRequests : m_sentRequests)[request.id] = request;
        UpdateSignal.Dispatch();
    }

    public bool Remove(Resp.HelpRequest request, bool notify)
    {
        bool isRemoved = m_sentRequests.Remove(request.id) || m_incomingRequests.Remove(request.id);
        if (isRemoved && notify) UpdateSignal.Dispatch();
        return isRemoved;
    }

    public void Remove(List<Resp.HelpRequest> requests, bool notify)
    {
        foreach (var request in requests) Remove(request, notify: false);
        if (notify) UpdateSignal.Dispatch();
    }

    public void ClearIncomingRequests()
    {
        if (m_incomingRequests.Count == 0) return;
        m_incomingRequests.Clear();
        UpdateSignal.Dispatch();
    }

    public ProtobufDictionary<long, Resp.HelpRequest> GetIncoming() => m_incomingRequests;
    public ProtobufDictionary<long, Resp.HelpRequest> GetSent() => m_sentRequests;

    /// <summary>Called every second by each timer in the city, so it uses a loop instead of a lambda, which would allocate memory.</summary>
    public Resp.HelpRequest? GetSentRequest(int slotId)
    {
        foreach (var request in m_sentRequests.Values)
            if (request.building?.slotId == slotId) return request;
        return null;
    }

    public Resp.HelpRequest? GetSentRequest(Shr.HelpRequestType type) => m_sentRequests.Values.FirstOrDefault(request => request.type == type);

    /// <summary>Tells of each member who asks for help with a building, once: the whole list comes again whenever the player's state is reloaded.</summary>
    void DispatchHelpSentSignal(Resp.HelpRequest request)
    {
        if (m_sentRequests.ContainsKey(request.id) || m_incomingRequests.ContainsKey(request.id)) return;
        if (request is not { building: { } building, requester: { } requester }) return;
        HelpRequestSent.Dispatch(building.buildingType, building.slotId, requester, request.remainingAssists);
    }

    /// <summary>Tells of each member who has helped with a building since the last version of the request.</summary>
    void DispatchHelpReceivedSignal(Resp.HelpRequest request)
    {
        if (request.building is not { } building || m_sentRequests.GetValueOrNull(request.id) is not { } old) return;
        if (request.remainingAssists >= old.remainingAssists) return;
        foreach (var helper in request.helpers.Where(helper => !old.helpers.Exists(known => known.id == helper.id)))
            HelpRequestReceived.Dispatch(building.buildingType, building.slotId, helper, request.remainingAssists);
    }
}
