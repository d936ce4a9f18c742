namespace Tarvenor.Net;

/// Looks whether there is a network, and tells of a loss only when it has lasted.
public sealed class InternetConnectivityChecker(Func<bool>? isReachable = null)
{
    const double REACHABILITY_CHECK_INTERVAL_SECONDS = 1;
    const double TIMEOUT_UNTIL_UNREACHABLE_SECONDS = 5;

    readonly Func<bool> m_isReachable = isReachable ?? (static () => Device.Reachability != Reachability.None);
    bool m_internetReachable = true;
    double m_lastReachabilityCheck = double.NegativeInfinity, m_lastReachable = double.NegativeInfinity;

    public delegate void ReachabilityChangedDelegate(bool reachable);

    public event ReachabilityChangedDelegate? reachabilityChangedDelegate;

    /// Call it each frame. After a loss every frame looks, so that the game goes on at once.
    public void Update()
    {
        double now = Time.UnscaledNow;
        if (m_internetReachable && now - m_lastReachabilityCheck < REACHABILITY_CHECK_INTERVAL_SECONDS) return;
        m_lastReachabilityCheck = now;
        bool reachable = m_isReachable();
        if (reachable) m_lastReachable = now;
        bool isSettled = reachable || now - m_lastReachable >= TIMEOUT_UNTIL_UNREACHABLE_SECONDS;
        if (reachable == m_internetReachable || !isSettled) return;
        m_internetReachable = reachable;
        reachabilityChangedDelegate?.Invoke(reachable);
    }
}
