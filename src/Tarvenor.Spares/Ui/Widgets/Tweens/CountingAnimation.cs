namespace Tarvenor.Ui.Widgets.Tweens;

/// <summary>Counts up to a number in two seconds.</summary>
public sealed class CountingAnimation
{
    const float DURATION_IN_SECONDS = 2;

    float m_currentValue, m_stepSize;
    long m_targetValue;

    public void Reset(long initial, long target)
    {
        m_currentValue = initial;
        UpdateTargetValue(target);
    }

    public void UpdateTargetValue(long target)
    {
        m_targetValue = target;
        UpdateStepSize();
    }

    public void UpdateStepSize() => m_stepSize = (m_targetValue - m_currentValue) / DURATION_IN_SECONDS;

    /// <summary>Call it once per frame. A target below the current value is reached immediately.</summary>
    public long Update()
    {
        if (m_currentValue >= m_targetValue)
        {
            Finish();
            return m_targetValue;
        }
        m_currentValue = MathF.Min(m_targetValue, m_currentValue + m_stepSize * Time.Delta);
        return (long)MathF.Floor(m_currentValue + 0.5f);
    }

    public bool IsFinished() => MathF.Abs(m_targetValue - m_currentValue) < 0.1f;
    public void Finish() => (m_currentValue, m_stepSize) = (m_targetValue, 0);
}
