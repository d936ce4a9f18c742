using Tarvenor.Frame;
using Tarvenor.Net;

namespace Tarvenor.Model.Chats;

/// <summary>Repeats an action that may fail, after longer and longer waits.</summary>
sealed class RetryActionPolicy(IRoutineRunner runner, int attemptsAmount, Func<int, float> calculateRetryAttemptTime, Action? onFail = null)
{
    readonly Alarm m_wait = new(runner);
    Action? m_connectAction;
    int m_retryAttempt;

    public bool IsActive => m_connectAction != null;

    /// <summary>The first attempt comes at once.</summary>
    public void Execute(Action action)
    {
        Reset();
        m_connectAction = action;
        action();
    }

    /// <summary>Call this when an attempt has failed.</summary>
    public void ScheduleNextAttempt()
    {
        if (m_connectAction is not { } action) return;
        if (++m_retryAttempt < attemptsAmount)
        {
            m_wait.Set(calculateRetryAttemptTime(m_retryAttempt), action);
            return;
        }
        Reset();
        onFail?.Invoke();
    }

    /// <summary>After a success: the next failure is the first one again.</summary>
    public void ResetAttempts() => m_retryAttempt = 0;

    public void Reset()
    {
        m_wait.Cancel();
        (m_retryAttempt, m_connectAction) = (0, null);
    }
}
