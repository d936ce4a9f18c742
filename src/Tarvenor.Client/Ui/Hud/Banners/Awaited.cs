namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Detects the end of a wait. Something that was never awaited does not count.</summary>
sealed class Awaited
{
    bool m_waits;

    /// <param name="isOut">True while it is awaited.</param>
    /// <returns>True once after each wait.</returns>
    public bool HasCome(bool isOut, bool isThere = true)
    {
        if (isOut) m_waits = true;
        if (isOut || !m_waits || !isThere) return false;
        m_waits = false;
        return true;
    }
}
