using System.Collections;
using Tarvenor.Frame;

namespace Tarvenor.Ui.Widgets.Tweens;

/// <summary>Runs a tween forwards or backwards. If it is reversed on the way, it continues from its current value.</summary>
public sealed class UiTweenRunner
{
    const float IDLE = -1;

    float m_speed, m_currentTime = IDLE;
    IUiTweenValue? m_info;
    Routine? m_routine;

    /// <summary>The application's runner unless `Init` has set another one.</summary>
    public TvCoroutineProvider? RoutineRunner { get => field.OrNone() ?? TvCoroutineProvider.Instance.OrNone(); private set; }
    /// <summary>Called after each tween. It may start the next one.</summary>
    public Action<UiTweenRunner>? CompletionCallback { get; set; }
    public bool Running => m_routine != null;
    public bool Reversed { get; private set; }

    public void Init(TvCoroutineProvider routineRunner) => RoutineRunner = routineRunner;

    /// <param name="reversed">Runs from 1 to 0.</param>
    /// <param name="reset">Restarts even if the last tween was still running.</param>
    public void StartTween(IUiTweenValue value, bool reversed, bool reset)
    {
        StopTween();
        m_info = value;
        Reversed = reversed;
        m_speed = 1 / value.Duration;
        if (m_currentTime < 0 || reset) m_currentTime = reversed ? 1 : 0;
        if (value.Duration > 0 && RoutineRunner is { CanStartCoroutine: true } runner)
        {
            var routine = runner.StartCoroutine(Tween());
            if (m_info == value) m_routine = routine;
        }
        else CompleteTween();
    }

    /// <summary>Stops at the current value.</summary>
    public void StopTween()
    {
        if (m_routine != null) RoutineRunner?.StopCoroutine(m_routine);
        m_routine = null;
    }

    IEnumerator Tween()
    {
        for (; m_currentTime is >= 0 and <= 1; m_currentTime += Reversed ? -m_speed * Time.Delta : m_speed * Time.Delta)
        {
            m_info!.TweenValue(m_currentTime);
            yield return null;
        }
        CompleteTween();
    }

    void CompleteTween()
    {
        if (m_info == null) return;
        m_info.TweenValue(Reversed ? 0 : 1);
        m_speed = 0;
        m_currentTime = IDLE;
        m_info = null;
        Reversed = false;
        m_routine = null;
        CompletionCallback?.Invoke(this);
    }
}
