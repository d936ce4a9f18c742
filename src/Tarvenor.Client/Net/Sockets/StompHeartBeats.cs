using System.Collections;
using System.Globalization;
using Tarvenor.Frame;

namespace Tarvenor.Net.Sockets;

/// <summary>Monitors one direction of a connection: a heart-beat is due after one interval of silence, and a time-out follows some seconds later.</summary>
public sealed class StompHeartBeats(IRoutineRunner runner)
{
    double m_lastMessage;
    bool m_isBeatDue;
    int m_turn;

    public event Action? OnHeartBeat;
    public event Action? OnTimeOut;

    public int ConnectionLostTimeoutMargin { get; set; } = 5000;
    public long IntervalInMilliseconds { get; private set; }

    static double Now => Time.UnscaledNow * 1000;

    /// <summary>Parses "outgoing,incoming" in milliseconds. Returns 0 and 0 for any other text.</summary>
    public static (long Outgoing, long Incoming) ParseHeartBeats(string? header) =>
        header?.Split(',') is [var first, var second, ..]
            && long.TryParse(first, CultureInfo.InvariantCulture, out long outgoing) && long.TryParse(second, CultureInfo.InvariantCulture, out long incoming)
                ? (outgoing, incoming)
                : (0, 0);

    /// <summary>The interval is the larger of the two values. A value of 0 disables this direction.</summary>
    public void Start(long offered, long wanted)
    {
        if (offered <= 0 || wanted <= 0) return;
        IntervalInMilliseconds = Math.Max(offered, wanted);
        Acknowledge();
        runner.StartCoroutine(Watch(++m_turn));
    }

    public void Acknowledge() => (m_lastMessage, m_isBeatDue) = (Now, true);

    public void Stop() => m_turn++;

    IEnumerator Watch(int turn)
    {
        while (turn == m_turn)
        {
            double silence = Now - m_lastMessage;
            // The beat comes first, even after a frame that took longer than both intervals, so that an answer can arrive before the time-out.
            if (m_isBeatDue && silence >= IntervalInMilliseconds)
            {
                m_isBeatDue = false;
                OnHeartBeat?.Invoke();
            }
            else if (silence >= IntervalInMilliseconds + ConnectionLostTimeoutMargin)
            {
                Stop();
                OnTimeOut?.Invoke();
            }
            yield return null;
        }
    }
}
