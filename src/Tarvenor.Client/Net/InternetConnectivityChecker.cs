namespace Tarvenor.Net;

/// <summary>Polls the network's reachability, and reports a loss only after it has lasted for some seconds.</summary>
public sealed class InternetConnectivityChecker(Func<bool>? isReachable = null)
{
    const double REACHABILITY_CHECK_INTERVAL_SECONDS = 1;
    const double TIMEOUT_UNTIL_UNREACHABLE_SECONDS = 5;

    readonly Func<bool> m_isReachable = isReachable ?? (static () => Device.Reachability != Reachability.None);
    bool m_internetReachable = true;
    double m_lastReachabilityCheck = double.NegativeInfinity, m_lastReachable = double.NegativeInfinity;

    public delegate void ReachabilityChangedDelegate(bool reachable);

    public event ReachabilityChangedDelegate? reachabilityChangedDelegate;

    /// <summary>Call this every frame. While the network is unreachable it is polled every frame, so that the game resumes at once.</summary>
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
