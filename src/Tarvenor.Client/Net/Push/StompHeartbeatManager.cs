using System.Collections;
using Tarvenor.Frame;

namespace Tarvenor.Net.Push;

/// <summary>Sends heart-beats at regular intervals and detects a silent server.</summary>
public sealed class StompHeartbeatManager
{
    static readonly WaitSeconds s_betweenChecks = new(1);

    readonly StompHeartbeatTimer m_timer = new();
    readonly IRoutineRunner m_routineRunner;
    /// <summary>Incremented by each start and stop, which ends the previous check routine.</summary>
    int m_turn;
    int m_numTimeoutsAllowed;

    public StompHeartbeatManager(IRoutineRunner routineRunner, IStompClient client)
    {
        m_routineRunner = routineRunner;
        client.OnConnected += Start;
        client.OnMessage += () => m_timer.IncomingMessageReceived = true;
        client.OnHeartbeat += m_timer.ResetIncoming;
        client.OnDisconnected += Stop;
        m_timer.OnOutgoingTimer += client.Heartbeat;
        m_timer.OnIncomingTimer += HandleSilence;
    }

    /// <summary>Raised when the server has been silent for too many intervals.</summary>
    public event Action? OnTimeout;

    /// <summary>Intervals in milliseconds, 0 for none.</summary>
    public void SetHeartbeat(double outgoingInterval, double incomingInterval, int numTimeoutsAllowed)
    {
        m_timer.OutgoingInterval = outgoingInterval;
        m_timer.IncomingInterval = incomingInterval;
        m_numTimeoutsAllowed = numTimeoutsAllowed;
    }

    void Start()
    {
        m_timer.Start();
        m_turn++;
        if (m_routineRunner.CanStartCoroutine) m_routineRunner.StartCoroutine(Check(m_turn));
    }

    void Stop()
    {
        m_timer.Stop();
        m_turn++;
    }

    IEnumerator Check(int turn)
    {
        while (turn == m_turn)
        {
            try
            {
                m_timer.Update();
            }
            catch (Exception e)
            {
                EngineLog.Report(e, this);      // the next check must still happen
            }
            yield return s_betweenChecks;
        }
    }

    void HandleSilence()
    {
        if (m_timer.IncomingTimeouts > m_numTimeoutsAllowed) OnTimeout?.Invoke();
    }
}
