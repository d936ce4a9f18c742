using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Lets the object swell briefly at regular intervals.
/// Pulses start at multiples of the interval in game time, so all such objects pulse together.</summary>
public sealed class UiTimedScaleHalfSineAnimation : UiBehaviour
{
    public const int ENDLESS = -1;

    /// <summary>Seconds; delays the first pulse only.</summary>
    [Authored] public float m_startDelay;
    [Authored] public float m_duration = 0.2f, m_repeatDuration = 5;
    [Authored] public Vector3 m_strength = new(0.05f, 0.05f, 0);
    /// <summary>The component disables itself after this many pulses.</summary>
    [Authored] public int m_repeatTimes = ENDLESS;
    double m_animStartTime;
    int m_intervalCount;

    public void PlayOneShot(int repeatTimes)
    {
        Enabled = true;
        m_repeatTimes = repeatTimes;
        m_intervalCount = 0;
        m_animStartTime = GetNextAnimStartTime();
    }

    public double GetNextAnimStartTime() => (Math.Floor(Time.Now / m_repeatDuration) + 1) * m_repeatDuration;

    protected override void OnWake() => m_animStartTime = GetNextAnimStartTime() + m_startDelay;

    protected override void OnFrame()
    {
        double elapsed = Time.Now - m_animStartTime;
        if (m_repeatTimes != ENDLESS && m_intervalCount >= m_repeatTimes) Enabled = false;
        else if (elapsed > m_duration) EndPulse();
        else if (elapsed > 0) Transform.LocalScale = Vector3.One + (float)Math.Sin(elapsed / m_duration * Math.PI) * m_strength;
    }

    void EndPulse()
    {
        m_animStartTime = GetNextAnimStartTime();
        m_intervalCount++;
        Transform.LocalScale = Vector3.One;
    }
}
