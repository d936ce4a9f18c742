namespace Tarvenor.Ui.Framework.Views;

/// Turns while somebody waits for the server. A short wait does not show.
public sealed class LoadingIndicator : Component
{
    const float PATIENCE = 0.5f, FADE = 0.2f, DEGREES_PER_SECOND = -240;
    /// A longer frame is no long wait: the answer may have come meanwhile.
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
