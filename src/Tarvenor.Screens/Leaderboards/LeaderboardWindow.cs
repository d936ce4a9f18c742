namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>Determines which rows of a leaderboard to request: the visible ones, and some above and below.</summary>
public sealed class LeaderboardWindow
{
    const double REQUEST_TIMEOUT = 3;
    /// <summary>More rows are requested when fewer than this many are left above or below the visible ones.</summary>
    const int REQUEST_BOUNDARY = 5;
    const int REQUEST_OVERLAP = 10;
    const double NOT_TIMED = -1;

    int m_requestedOffset, m_requestedCount, m_visibleOffset, m_visibleCount;
    double m_lastRequestTime = NOT_TIMED;

    int VisibleEnd => m_visibleOffset + m_visibleCount;
    int RequestedEnd => m_requestedOffset + m_requestedCount;

    /// <summary>Forgets the pending request.</summary>
    public void Reset() => (m_requestedOffset, m_requestedCount) = (0, 0);

    /// <summary>Returns the rows to request, or null while a request is pending.</summary>
    public (int Offset, int Count)? Scroll(int offset, int count, double now)
    {
        (m_visibleOffset, m_visibleCount) = (offset, count);
        return m_requestedCount == 0 ? Request(now, force: false) : null;
    }

    /// <summary>Called with an answer. Returns the visible rows if the player has scrolled to others meanwhile.</summary>
    public (int Offset, int Count)? Answer(double now)
    {
        (int, int)? next = null;
        if (m_visibleOffset < m_requestedOffset || VisibleEnd > RequestedEnd) next = Request(now, force: false);
        else Reset();
        m_lastRequestTime = NOT_TIMED;
        return next;
    }

    /// <summary>Returns the visible rows if the pending request has timed out.</summary>
    public (int Offset, int Count)? Wait(double now) =>
        m_lastRequestTime > 0 && now - m_lastRequestTime > REQUEST_TIMEOUT ? Request(now, force: false) : null;

    /// <param name="force">Sends the request even if another one is pending.</param>
    public (int Offset, int Count)? Request(double now, bool force)
    {
        bool isFarInside = m_visibleOffset - m_requestedOffset >= REQUEST_BOUNDARY && RequestedEnd - VisibleEnd >= REQUEST_BOUNDARY;
        if (!force && isFarInside) return null;
        int start = Math.Max(0, m_visibleOffset - REQUEST_OVERLAP), end = VisibleEnd + REQUEST_OVERLAP;
        if (!force && start >= m_requestedOffset && RequestedEnd >= end) return null;
        (m_requestedOffset, m_requestedCount, m_lastRequestTime) = (start, end - start, now);
        return (start, end - start);
    }
}
