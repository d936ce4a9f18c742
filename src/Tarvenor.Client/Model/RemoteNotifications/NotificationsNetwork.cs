namespace Tarvenor.Model.RemoteNotifications;

/// <summary>Has the device token registered, and reports the outcome.</summary>
public sealed class NotificationsNetwork(IRemoteNotificationsService service)
{
    Action? m_onSuccess;
    Action<string, int>? m_onFailed;

    /// <param name="onFailed">Gets the error's text and the status of the answer.</param>
    public void Register(Action onSuccess, Action<string, int> onFailed)
    {
        (m_onSuccess, m_onFailed) = (onSuccess, onFailed);
        service.RegisterDevice();
    }

    public void Succeed() => m_onSuccess?.Invoke();
    public void Fail(string error, int status) => m_onFailed?.Invoke(error, status);
}
