namespace Tarvenor.Model.Mails;

/// <summary>The list of ids in a request about several mails or reports. The record is used again for the next request.</summary>
sealed class MessageIdsRequest
{
    readonly Req.MessageIds m_request = new();

    /// <summary>An empty list travels as "no message", because a body without content counts as a fault of the client.</summary>
    public Req.MessageIds? With(List<long> ids)
    {
        if (ids.Count == 0) return null;
        m_request.ids.Clear();
        m_request.ids.AddRange(ids);
        return m_request;
    }
}
