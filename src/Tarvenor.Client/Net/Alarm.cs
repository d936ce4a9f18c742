using Tarvenor.Frame;

namespace Tarvenor.Net;

/// One call some seconds of game time from now, which can be taken back.
sealed class Alarm(IRoutineRunner runner)
{
    int m_turn;

    public bool IsSet { get; private set; }

    /// Takes the place of a call that is still to come. When the runner has ended, with the login that it belongs to, nothing comes any more.
    public void Set(float seconds, Action ring)
    {
        int turn = ++m_turn;
        IsSet = runner.CanStartCoroutine;
        if (!IsSet) return;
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
