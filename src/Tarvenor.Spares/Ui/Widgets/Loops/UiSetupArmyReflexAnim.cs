namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Sweeps the image on the same object sideways, like a reflection, and hides it between sweeps. It moves the image by its pivot.</summary>
public sealed class UiSetupArmyReflexAnim : Component
{
    const float PAUSE_VARIATION = 0.1f;

    [Authored] public float m_pivotA = 1.2f, m_pivotB = -0.3f;
    [Authored] public float m_animDuration = 0.5f, m_pauseDuration = 1.1f;
    RectTransform m_rect;
    Image m_image;
    float m_timer;
    bool m_animating;

    public void StartPause()
    {
        m_timer = m_pauseDuration * Rng.Shared.Range(1 - PAUSE_VARIATION, 1 + PAUSE_VARIATION);
        m_image.Enabled = m_animating = false;
    }

    public void StartAnimation()
    {
        m_timer = 0;
        m_image.Enabled = m_animating = true;
        ProcessAnimation(0);        // otherwise the first frame shows the image where the last sweep ended
    }

    public void ProcessPause(float seconds)
    {
        m_timer -= seconds;
        if (m_timer <= 0) StartAnimation();
    }

    public void ProcessAnimation(float seconds)
    {
        m_timer += seconds;
        m_rect.Pivot = m_rect.Pivot with { X = Maths.Lerp(m_pivotA, m_pivotB, m_timer / m_animDuration) };
        if (m_timer > m_animDuration) StartPause();
    }

    protected override void OnFirstFrame()
    {
        m_rect = SceneObject.Rect!;
        m_image = Get<Image>()!;
        StartPause();
    }

    protected override void OnFrame()
    {
        if (m_animating) ProcessAnimation(Time.Delta);
        else ProcessPause(Time.Delta);
    }
}
