namespace Tarvenor.Ui.Screens.Leaderboards;

/// Decides which rows of a leaderboard to request: those in view, with some more above and below.
public sealed class LeaderboardWindow
{
    const double REQUEST_TIMEOUT = 3;
    /// So many requested rows have to lie above and below the view, or more are requested.
    const int REQUEST_BOUNDARY = 5;
    const int REQUEST_OVERLAP = 10;
    const double NOT_TIMED = -1;

    int m_requestedOffset, m_requestedCount, m_visibleOffset, m_visibleCount;
    double m_lastRequestTime = NOT_TIMED;

    int VisibleEnd => m_visibleOffset + m_visibleCount;
    int RequestedEnd => m_requestedOffset + m_requestedCount;

    /// Forgets the pending request.
    public void Reset() => (m_requestedOffset, m_requestedCount) = (0, 0);

    /// The rows to request; null while a request is pending.
    public (int Offset, int Count)? Scroll(int offset, int count, double now)
    {
        (m_visibleOffset, m_visibleCount) = (offset, count);
        return m_requestedCount == 0 ? Request(now, force: false) : null;
    }

    /// An answer has come. If the view has left its rows meanwhile, the rows in view are next.
    public (int Offset, int Count)? Answer(double now)
    {
        (int, int)? next = null;
        if (m_visibleOffset < m_requestedOffset || VisibleEnd > RequestedEnd) next = Request(now, force: false);
        else Reset();
        m_lastRequestTime = NOT_TIMED;
        return next;
    }

    /// Asks again after a lost answer, once the view has moved.
    public (int Offset, int Count)? Wait(double now) =>
        m_lastRequestTime > 0 && now - m_lastRequestTime > REQUEST_TIMEOUT ? Request(now, force: false) : null;

    /// <param name="force">Also requests what is pending.</param>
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
