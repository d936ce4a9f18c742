namespace Tarvenor.Ui.Framework.Views;

/// Turns while somebody waits for the server. A short wait does not show.
public sealed class LoadingIndicator : Component
{
    const float PATIENCE = 0.5f, FADE = 0.2f, DEGREES_PER_SECOND = -240;

    [Authored] public CanvasGroup m_group;
    [Authored] public Transform m_wheel;
    float m_seconds;

    protected override void OnEnabled() => m_group.Alpha = m_seconds = 0;

    protected override void OnFrame()
    {
        m_seconds += Time.Delta;
        m_group.Alpha = Maths.Clamp01((m_seconds - PATIENCE) / FADE);
        m_wheel.LocalAngles = new(0, 0, DEGREES_PER_SECOND * m_seconds % 360);
    }
}
