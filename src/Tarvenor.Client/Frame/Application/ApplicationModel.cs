namespace Tarvenor.Frame.Application;

/// The state of the whole program: what it is connected to, and what the player is doing.
public sealed class ApplicationModel : TvModel
{
    public enum ApplicationStatusType
    {
        Login = 0,
        Resume = 1,
        InGame = 2,
    }

    bool m_isInternetReachable, m_isHttpConnected, m_isSocketConnected, m_isStompConnected;

    [Inject] public ConnectivityChangedSignal ConnectivityChangedSignal { get; set; }

    public ApplicationStatusType ApplicationStatus { get; set; }

    public bool IsInternetReachable { get => m_isInternetReachable; set => Change(ref m_isInternetReachable, value); }
    public bool IsHttpConnected { get => m_isHttpConnected; set => Change(ref m_isHttpConnected, value); }
    public bool IsSocketConnected { get => m_isSocketConnected; set => Change(ref m_isSocketConnected, value); }
    public bool IsSTOMPConnected { get => m_isStompConnected; set => Change(ref m_isStompConnected, value); }
    public bool IsFullConnectivity => m_isInternetReachable && m_isHttpConnected && m_isSocketConnected && m_isStompConnected;

    void Change(ref bool flag, bool value)
    {
        if (flag == value) return;
        flag = value;
        ConnectivityChangedSignal.Dispatch(IsFullConnectivity);
    }
}
