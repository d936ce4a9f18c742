using Tarvenor.Frame;

namespace Tarvenor.Net;

/// One call some seconds of game time from now, which can be taken back.
sealed class Alarm(IRoutineRunner runner)
{
    int m_turn;

    public bool IsSet { get; private set; }

    /// Takes the place of a call that is still to come.
    public void Set(float seconds, Action ring)
    {
        int turn = ++m_turn;
        IsSet = true;
        runner.DelayedCall(seconds, () =>
        {
            if (turn != m_turn) return;
            IsSet = false;
            ring();
        });
    }

    public void Cancel()
    {
        m_turn++;
        IsSet = false;
    }
}
