using Tarvenor.Core;

namespace Tarvenor.Model.Alliances;

/// <summary>Requests to join: those to the player's alliance, or the player's own ones while he has none.</summary>
public sealed partial class AlliancesDataModel
{
    readonly ProtobufList<Shr.InviteRequest> m_inviteRequests;
    int m_inviteRequestCount;

    /// <summary>All requests have been loaded since the login.</summary>
    public bool SentInviteRequestsInitiallyRequested { get; private set; }

    public void UpdateInviteRequests(Shr.InviteRequests message)
    {
        ClearInviteRequests(false);
        foreach (var request in message.requests) m_inviteRequests.Add(request);
        m_inviteRequestCount = message.requests.Count;
        message.requests.Clear();                               // The model keeps them; only their container goes back to the pool.
        RecycleResponseObject(message);
        SentInviteRequestsInitiallyRequested = true;
        AlliancesDataModelChangedSignal.Dispatch();
    }

    public void UpdateInviteRequest(Shr.InviteRequest request)
    {
        int index = IndexOfRequest(request.id);
        if (index >= 0)
        {
            m_inviteRequests[index] = request;
        }
        else
        {
            m_inviteRequests.Add(request);
            m_inviteRequestCount++;
        }
        AlliancesDataModelChangedSignal.Dispatch();
    }

    public void DeleteInviteRequest(Shr.InviteRequest request)
    {
        m_inviteRequestCount = Math.Max(0, m_inviteRequestCount - 1);
        int index = IndexOfRequest(request.id);
        if (index < 0) return;
        if (!ReferenceEquals(m_inviteRequests[index], request)) RecycleResponseObject(request);
        m_inviteRequests.RemoveAt(index);
        AlliancesDataModelChangedSignal.Dispatch();
    }

    public void ClearInviteRequests(bool notify)
    {
        m_inviteRequests.Clear();
        m_inviteRequestCount = 0;
        if (notify) AlliancesDataModelChangedSignal.Dispatch();
    }

    /// <summary>As counted by the server, which may be more than are loaded.</summary>
    public int GetJoinRequestCount() => m_inviteRequestCount;
    public IReadOnlyList<Shr.InviteRequest?> GetJoinRequests() => m_inviteRequests;
    public Shr.InviteRequest? GetJoinRequest(int index) => index >= 0 && index < m_inviteRequests.Count ? m_inviteRequests[index] : null;
    public Shr.InviteRequest? GetJoinRequestById(long id) => GetJoinRequest(IndexOfRequest(id));

    int IndexOfRequest(long id)
    {
        for (int i = 0; i < m_inviteRequests.Count; i++)
            if (m_inviteRequests[i]?.id == id) return i;
        return -1;
    }
}
