using Tarvenor.Frame.Logins;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// <summary>Puts pushes into the order of their counters. If one is missing for too long, it requests a reload of the player's whole state.</summary>
public sealed class NotificationCache
{
    const int TIMEOUT = 5;

    readonly LoginCompletedSignal m_loginCompleted;
    readonly List<(int Counter, CommunicationResponseEventArgs Frame)> m_notifications = [];
    int m_messageCounter = 1, m_secondsWaitingForSynchronization;
    bool m_inSync = true, m_nextNotificationSetsCounter;

    public NotificationCache(OneSecondPassedSignal oneSecondPassed, LoginCompletedSignal loginCompleted)
    {
        m_loginCompleted = loginCompleted;
        oneSecondPassed.AddListener(Tick);
    }

    /// <summary>Raised every second once a push has been missing for five seconds, until the reload is complete.</summary>
    public event Action? SynchronizationTimeOut;

    /// <summary>Returns the distance to the expected counter. If it is 0, call `GetNextNotification` until it returns null.</summary>
    public int AddNotification(int counter, CommunicationResponseEventArgs frame)
    {
        if (m_nextNotificationSetsCounter)
        {
            m_nextNotificationSetsCounter = false;
            m_notifications.Clear();            // the reloaded data already includes them
            m_messageCounter = counter;
        }
        m_notifications.Add((counter, frame));
        m_inSync = counter == m_messageCounter;
        if (m_inSync) m_secondsWaitingForSynchronization = 0;
        return counter - m_messageCounter;
    }

    public CommunicationResponseEventArgs? GetNextNotification()
    {
        if (m_notifications.Count == 0) return null;
        var next = m_notifications.MinBy(static n => n.Counter);
        m_inSync = next.Counter == m_messageCounter;
        if (!m_inSync) return null;
        m_notifications.Remove(next);
        m_messageCounter++;
        return next.Frame;
    }

    /// <summary>Prepares for a new connection, whose counter starts at 1.</summary>
    public void Reset()
    {
        m_notifications.Clear();
        m_messageCounter = 1;
        m_inSync = true;
    }

    void Tick()
    {
        if (m_inSync || ++m_secondsWaitingForSynchronization < TIMEOUT) return;
        m_loginCompleted.AddOnce(OnReloginCompleted);
        SynchronizationTimeOut?.Invoke();
    }

    void OnReloginCompleted() => m_nextNotificationSetsCounter = m_inSync = true;
}
