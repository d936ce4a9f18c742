namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// Decides which search results to request, so that those in view and some more are loaded.
public sealed class AllianceSearchWindow
{
    const int BUFFER_SIZE = 10;

    int m_bufferEndIndex, m_visibleOffset, m_visibleCount;

    public int RequestOffset { get; private set; }
    public int RequestCount { get; private set; }

    /// Results of a new search are shown from the first one on, wherever the list was scrolled to before.
    public void Reset() => m_bufferEndIndex = m_visibleOffset = 0;

    /// Returns false if the same rows are still in view.
    public bool SetVisibleRange(int offset, int count)
    {
        if ((offset, count) == (m_visibleOffset, m_visibleCount)) return false;
        (m_visibleOffset, m_visibleCount) = (offset, count);
        return true;
    }

    /// Returns true if results have to be requested.
    public bool Advance()
    {
        if (m_visibleOffset + m_visibleCount < m_bufferEndIndex) return false;
        RequestOffset = m_bufferEndIndex;
        RequestCount = m_visibleCount + BUFFER_SIZE;
        m_bufferEndIndex = Math.Max(m_visibleOffset - BUFFER_SIZE / 2, 0) + RequestCount;
        return true;
    }
}
