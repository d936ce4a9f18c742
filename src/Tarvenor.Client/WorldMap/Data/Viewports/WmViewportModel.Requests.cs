using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The viewport requests in flight. An answer names only its rectangle, so it is matched to the oldest request for that rectangle.</summary>
public sealed partial class WmViewportModel
{
    public const float SERVER_REQUEST_TIMEOUT = 2;

    /// <summary>Oldest first. There are rarely more than two.</summary>
    readonly List<RequestData> m_pendingRequests = [];
    readonly List<RequestData> m_cachedCleanupList = [];
    long m_lastSentNumber;
    long m_newestAnsweredNumber;

    public bool HasPendingServerRequests => m_pendingRequests.Count > 0;

    /// <summary>True after an answer that may have overwritten a newer one, until the next full request is sent.</summary>
    public bool MayHoldStaleAnswer { get; private set; }

    public bool IsPendingServerRequest(WmRect rect) => IndexOfRequest(rect) >= 0;

    public void SetPendingServerRequest(WmRect rect, bool fullViewportRequest)
    {
        m_pendingRequests.Add(new(Time.Now, rect, fullViewportRequest, ++m_lastSentNumber));
        if (fullViewportRequest) MayHoldStaleAnswer = false;
    }

    public void SetReceivedServerResponse(WmRect rect)
    {
        int index = IndexOfRequest(rect);
        if (index < 0)
        {
            MayHoldStaleAnswer = true;      // it arrived after its time-out
            return;
        }
        long number = m_pendingRequests[index].m_number;
        m_pendingRequests.RemoveAt(index);
        // Answers to two requests for the same rectangle cannot be told apart, so their order is unknown.
        MayHoldStaleAnswer |= number < m_newestAnsweredNumber || IsPendingServerRequest(rect);
        m_newestAnsweredNumber = Math.Max(number, m_newestAnsweredNumber);
    }

    /// <summary>Forgets the requests that are too old, and returns those whose rectangle has no younger request. The list is reused by the next call.</summary>
    public List<RequestData> CheckForTimedOutRequests()
    {
        m_cachedCleanupList.Clear();
        while (HasPendingServerRequests && Time.Now - m_pendingRequests[0].m_timestamp > SERVER_REQUEST_TIMEOUT)
        {
            var request = m_pendingRequests[0];
            m_pendingRequests.RemoveAt(0);
            if (!IsPendingServerRequest(request.m_rect)) m_cachedCleanupList.Add(request);
            else MayHoldStaleAnswer = true;     // the younger request may cover other strips
        }
        return m_cachedCleanupList;
    }

    /// <summary>Forgets all requests in flight.</summary>
    public void ClearAll() => m_pendingRequests.Clear();

    int IndexOfRequest(WmRect rect)
    {
        for (int i = 0; i < m_pendingRequests.Count; i++)
        {
            if (m_pendingRequests[i].m_rect == rect) return i;
        }
        return -1;
    }

    /// <summary>`X2` and `Y2` of the rectangle are its last column and row, as on the wire. The number counts the requests in the order of sending.</summary>
    public readonly record struct RequestData(double m_timestamp, WmRect m_rect, bool m_fullViewportRequest, long m_number);
}
