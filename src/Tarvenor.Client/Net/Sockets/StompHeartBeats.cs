using System.Collections;
using System.Globalization;
using Tarvenor.Frame;

namespace Tarvenor.Net.Sockets;

/// Watches one direction of a connection: after one interval without a sign it is time for a heart-beat, some seconds later the connection is lost.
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

    /// Milliseconds of "outgoing,incoming"; 0 and 0 for anything else.
    public static (long Outgoing, long Incoming) ParseHeartBeats(string? header) =>
        header?.Split(',') is [var first, var second, ..]
            && long.TryParse(first, CultureInfo.InvariantCulture, out long outgoing) && long.TryParse(second, CultureInfo.InvariantCulture, out long incoming)
                ? (outgoing, incoming)
                : (0, 0);

    /// Each side says how often it can or wants to; the slower one decides, and a 0 switches the direction off.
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
            // The beat comes first, also after a frame that took longer than both: what arrived meanwhile is heard before the next one.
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
