namespace Tarvenor.Ui.Framework.Views;

/// <summary>A spinner that is shown while a request takes long.</summary>
public sealed class LoadingIndicator : Component
{
    const float PATIENCE = 0.5f, FADE = 0.2f, DEGREES_PER_SECOND = -240;
    /// <summary>Frame times are capped at this, because the answer may have arrived during a long frame.</summary>
    const float LONGEST_FRAME = 0.1f;

    [Authored] public CanvasGroup m_group;
    [Authored] public Transform m_wheel;
    float m_seconds;

    protected override void OnEnabled() => m_group.Alpha = m_seconds = 0;

    protected override void OnFrame()
    {
        m_seconds += MathF.Min(Time.Delta, LONGEST_FRAME);
        m_group.Alpha = Maths.Clamp01((m_seconds - PATIENCE) / FADE);
        m_wheel.LocalAngles = new(0, 0, DEGREES_PER_SECOND * m_seconds % 360);
    }
}
