namespace Tarvenor.Model.Mails;

/// The list of ids in a request about several mails or reports. The record is used again for the next request.
sealed class MessageIdsRequest
{
    readonly Req.MessageIds m_request = new();

    /// An empty list travels as "no message", because a body without content counts as a fault of the client.
    public Req.MessageIds? With(List<long> ids)
    {
        if (ids.Count == 0) return null;
        m_request.ids.Clear();
        m_request.ids.AddRange(ids);
        return m_request;
    }
}
