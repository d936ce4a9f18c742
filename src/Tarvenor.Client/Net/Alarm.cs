using Tarvenor.Frame;

namespace Tarvenor.Net;

/// A delayed call that can be cancelled. Delays are in game time.
sealed class Alarm(IRoutineRunner runner)
{
    int m_turn;

    public bool IsSet { get; private set; }

    /// Replaces a pending call. Does nothing if the runner has been destroyed, which happens at logout.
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
