namespace Tarvenor.Ui.Framework.Views;

/// <summary>An iris transition on the UI camera. Input is blocked while it runs and while the picture is covered.</summary>
public sealed class CameraFade : Component, IImageEffect
{
    static readonly int m_invertedRadiusShaderProperty = Shader.Id("_RadiusInverted");
    static readonly int m_smoothnessInvertedShaderProperty = Shader.Id("_SmoothnessInverted"), m_aspectRatioShaderProperty = Shader.Id("_AspectRatio");

    [Authored] public EventSystem m_uiEventSystem;
    /// <summary>The change of the fade value per second.</summary>
    [Authored] public float m_fadeSpeed = 3;
    /// <summary>The width of the soft edge. The fade value runs from minus this (fully covered) to 1.</summary>
    [Authored] public float m_smoothness = 0.25f;

    Material? m_fadeMaterial;
    Action? m_callback;
    float m_currentValue = 1, m_targetValue = 1;
    int m_direction;
    bool m_keepBlittingAfterCompletion;

    public bool PlayingAnimation => MathF.Abs(m_currentValue - m_targetValue) > 0.0001f;

    /// <param name="abortRunningFade">If false and another fade is running, nothing happens and the callback is not called.</param>
    public void FadeIn(Action? callback, bool abortRunningFade) => Start(callback, abortRunningFade, -m_smoothness, 1, keep: false);
    /// <summary>The picture stays covered until the next `FadeIn`.</summary>
    public void FadeOut(Action? callback, bool abortRunningFade) => Start(callback, abortRunningFade, 1, -m_smoothness, keep: true);

    public void OnImage(RenderTexture source, RenderTexture? target)
    {
        if (m_keepBlittingAfterCompletion || PlayingAnimation)
        {
            m_uiEventSystem.Enabled = false;
            m_currentValue = Math.Clamp(m_currentValue + m_fadeSpeed * Time.Delta * m_direction, -m_smoothness, 1);
            Graphics.Blit(source, target, Material());
        }
        else
        {
            m_uiEventSystem.Enabled = true;
            Graphics.Blit(source, target);
            Enabled = false;
        }
        if (PlayingAnimation || m_callback is not { } callback) return;
        m_callback = null;
        callback();
    }

    void Start(Action? callback, bool abortRunningFade, float from, float to, bool keep)
    {
        if (PlayingAnimation)
        {
            if (!abortRunningFade) return;
            m_callback?.Invoke();
        }
        Enabled = true;
        m_keepBlittingAfterCompletion = keep;
        m_callback = callback;
        m_currentValue = from;
        m_targetValue = to;
        m_direction = MathF.Sign(to - from);
    }

    Material Material()
    {
        m_fadeMaterial ??= new(Shader.Find("Screen/Fade"));
        m_fadeMaterial.Set(m_invertedRadiusShaderProperty, m_currentValue);
        m_fadeMaterial.Set(m_smoothnessInvertedShaderProperty, MathF.Max(0.0001f, 1 / m_smoothness));
        m_fadeMaterial.Set(m_aspectRatioShaderProperty, (float)Screen.Width / Screen.Height);
        return m_fadeMaterial;
    }
}
