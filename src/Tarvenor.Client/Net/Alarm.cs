using Tarvenor.Frame;

namespace Tarvenor.Net;

/// <summary>A delayed call that can be cancelled. Delays are in game time.</summary>
sealed class Alarm(IRoutineRunner runner)
{
    int m_turn;

    public bool IsSet { get; private set; }

    /// <summary>Replaces a pending call. Does nothing if the runner has been destroyed, which happens at logout.</summary>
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
