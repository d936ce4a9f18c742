namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Shows an object enlarged for a moment, and shrinks it to its normal size.</summary>
public sealed class ShrinkIntoPlace : Component
{
    const float FINAL_SCALE = 1;

    /// <summary>In seconds.</summary>
    [Authored] public float m_scaleDuration = 0.3f;
    [Authored] public float m_initialScale = 2;

    float m_rest;

    public void Play() => Set(m_scaleDuration);

    protected override void OnFrame()
    {
        if (m_rest > 0) Set(Math.Max(0, m_rest - Time.Delta));
    }

    protected override void OnDisabled() => Set(0);

    void Set(float rest)
    {
        m_rest = rest;
        Transform.LocalScale = new(FINAL_SCALE + (m_initialScale - FINAL_SCALE) * Rules.Share.Of(rest, m_scaleDuration));
    }
}
