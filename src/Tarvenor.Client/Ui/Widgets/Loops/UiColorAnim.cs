using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Fades graphics from the second colour to the first and back.</summary>
public sealed class UiColorAnim : UiBehaviour
{
    const float MIN_SPEED = 0.00001f, WAVE_PERIOD = 2, NOT_STARTED = -1;

    [Authored] public Color m_color1, m_color2;
    /// <summary>Round trips per second. Read once, on wake.</summary>
    [Authored] public float m_speed = 1;
    [Authored] public Graphic?[] m_targets = [];
    [Authored] public bool m_resetOnStop = true, m_keepTargetAlpha = true;
    /// <summary>Follows the game time. From a speed of 1 on, the colour then jumps back to the second one instead of fading back.</summary>
    [Authored] public bool m_useGlobalTime;
    float m_counter, m_doubleSpeed, m_duration, m_lastTime = NOT_STARTED;

    /// <summary>Falls from 1 to 0 between 0 and 1, rises back to 1 between 1 and 2, and so on.</summary>
    public static float TriangleWave(float value)
    {
        int whole = (int)value;
        return int.IsOddInteger(whole) ? value - whole : 1 - (value - whole);
    }

    public void Colorize(Color color)
    {
        foreach (var target in m_targets)
            if (target.OrNone() is { } graphic) graphic.Color = m_keepTargetAlpha ? color with { A = graphic.Color.A } : color;
    }

    protected override void OnWake()
    {
        if (m_speed <= 0) m_speed = MIN_SPEED;
        m_doubleSpeed = 2 * m_speed;
        m_duration = 1 / m_speed;
    }

    protected override void OnFrame()
    {
        if (m_useGlobalTime) FollowGlobalTime();
        else m_counter = (m_counter + m_doubleSpeed * Time.Delta) % WAVE_PERIOD;
        Colorize(Color.Lerp(m_color1, m_color2, TriangleWave(m_counter)));
    }

    protected override void OnDisabled()
    {
        if (!m_resetOnStop) return;
        Colorize(m_color1);
        m_lastTime = NOT_STARTED;
    }

    void FollowGlobalTime()
    {
        float time = (float)(Time.Now % m_duration), passed = m_lastTime == NOT_STARTED ? time : time - m_lastTime;
        m_counter = Maths.Repeat(m_counter + passed * m_doubleSpeed, m_duration);
        m_lastTime = time;
    }
}
