using Tarvenor.Frame;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net.Channels;

/// <summary>Reopens its channel after a drop, up to `NumberOfRetries` times in a row. It ignores drops that are caused by an expired session.</summary>
public sealed class ReconnectHandler(IRoutineRunner routineRunner, ICommunicationChannel channel) : ICommunicationHandler
{
    readonly Alarm m_reconnect = new(routineRunner);
    int m_numConnectionAttempts;
    bool m_isEnabled;

    /// <summary>Raised when all retries have failed.</summary>
    public event ReconnectGiveupHandler? OnGiveup;

    /// <summary>−1 for no limit.</summary>
    public int NumberOfRetries { get; set; } = -1;

    /// <summary>Seconds before each retry. With 0 it is made in the next frame, never inside the event of the drop.</summary>
    public float RetryDelay { get; set; }

    public bool Enable()
    {
        if (m_isEnabled) return false;
        m_isEnabled = true;
        channel.OnStateChange += OnChannelStateChange;
        return true;
    }

    public bool Disable()
    {
        if (!m_isEnabled) return false;
        m_isEnabled = false;
        channel.OnStateChange -= OnChannelStateChange;
        m_reconnect.Cancel();
        return true;
    }

    void OnChannelStateChange(object sender, CommunicationStateChangeEventArgs args)
    {
        if (!m_isEnabled) return;           // another listener of the same event has closed the channel
        if (args.NewState == ChannelConnectionState.Connected)
        {
            ErrorTracking.Log("Reconnected again");
            m_numConnectionAttempts = 0;
        }
        if (args.NewState != ChannelConnectionState.Disconnected) return;
        if (args.IsRedirectError) Disable();
        else CountDrop();
    }

    void CountDrop()
    {
        if (NumberOfRetries >= 0 && ++m_numConnectionAttempts > NumberOfRetries) OnGiveup?.Invoke();
        else if (!m_reconnect.IsSet) m_reconnect.Set(RetryDelay, DoReconnect);
    }

    void DoReconnect()
    {
        try
        {
            channel.Reconnect();
        }
        catch (Exception e)
        {
            Logger.Error(this, $"Connecting again failed: {e}", Logger.FilterGroup.CommunicationLayer);
            CountDrop();
        }
    }
}
