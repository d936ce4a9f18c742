/*
 * Steps through a given burning sequence in a coroutine and reports its end. Run on finishing and
 * Stop at any time both go through Complete, which clears the state before it invokes the
 * callback, so the callback may call Play again.
 */
using System.Collections;
using Tarvenor.Services;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Burns the figure of a sacrificed guardian.</summary>
sealed class SacrificeAnimation(ICoroutineService routineRunner)
{
    Action? m_onSacrificedCallback;
    Routine? m_sacrificeCoroutine;

    public bool IsRunning => m_sacrificeCoroutine != null;

    /// <param name="onSacrificed">Called once, at the end or when the animation is stopped.</param>
    public void Play(IEnumerator burning, Action onSacrificed)
    {
        if (m_sacrificeCoroutine != null) return;
        m_onSacrificedCallback = onSacrificed;
        var routine = routineRunner.StartCoroutine(Run(burning));
        // If Run finishes within StartCoroutine, Complete has already cleared the callback.
        // Storing the routine then would leave IsRunning true.
        if (m_onSacrificedCallback != null) m_sacrificeCoroutine = routine;
    }

    public void Stop()
    {
        if (m_sacrificeCoroutine != null) routineRunner.StopCoroutine(m_sacrificeCoroutine);
        Complete();
    }

    IEnumerator Run(IEnumerator burning)
    {
        while (burning.MoveNext()) yield return burning.Current;
        Complete();
    }

    void Complete()
    {
        m_sacrificeCoroutine = null;
        var callback = m_onSacrificedCallback;
        m_onSacrificedCallback = null;
        callback?.Invoke();
    }
}
