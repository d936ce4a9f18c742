namespace Tarvenor.Ui.Hud.Banners;

/// Notices that something has come. What was there from the start has not.
sealed class Awaited
{
    bool m_waits;

    /// <param name="isOut">It is still to come.</param>
    /// <returns>True once for each time that it comes.</returns>
    public bool HasCome(bool isOut, bool isThere = true)
    {
        if (isOut) m_waits = true;
        if (isOut || !m_waits || !isThere) return false;
        m_waits = false;
        return true;
    }
}
