namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>Decides which search results to request, so that those in view and some more are loaded.</summary>
public sealed class AllianceSearchWindow
{
    const int BUFFER_SIZE = 10;

    int m_bufferEndIndex, m_visibleOffset, m_visibleCount;

    public int RequestOffset { get; private set; }
    public int RequestCount { get; private set; }

    /// <summary>Results of a new search are shown from the first one on, wherever the list was scrolled to before.</summary>
    public void Reset() => m_bufferEndIndex = m_visibleOffset = 0;

    /// <summary>Returns false if the same rows are still in view.</summary>
    public bool SetVisibleRange(int offset, int count)
    {
        if ((offset, count) == (m_visibleOffset, m_visibleCount)) return false;
        (m_visibleOffset, m_visibleCount) = (offset, count);
        return true;
    }

    /// <summary>Returns true if results have to be requested.</summary>
    public bool Advance()
    {
        if (m_visibleOffset + m_visibleCount < m_bufferEndIndex) return false;
        RequestOffset = m_bufferEndIndex;
        RequestCount = m_visibleCount + BUFFER_SIZE;
        m_bufferEndIndex = Math.Max(m_visibleOffset - BUFFER_SIZE / 2, 0) + RequestCount;
        return true;
    }
}
