namespace Tarvenor.Tutorial;

/// <summary>One of the rings behind a `TutorialIndicatorCircle`.</summary>
public sealed class TutorialIndicatorAfterGlow : Component
{
    const float VISIBLE_CHANGE = 0.001f;

    [Authored] public Image m_image;
    float m_startAlpha;

    public void SetSize(float size) => Transform.LocalScale = new(size, size, 1);

    /// <summary>Never above the opacity that it was built with.</summary>
    public void SetAlpha(float alpha)
    {
        alpha = MathF.Min(alpha, m_startAlpha);
        if (MathF.Abs(alpha - m_image.Color.A) >= VISIBLE_CHANGE) m_image.Color = m_image.Color with { A = alpha };
    }

    protected override void OnWake() => m_startAlpha = m_image.Color.A;
}
