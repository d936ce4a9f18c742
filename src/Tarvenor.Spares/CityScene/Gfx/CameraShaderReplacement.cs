namespace Tarvenor.CityScene.Gfx;

/// <summary>While enabled, lets a camera draw the scene with one shader instead of the materials' own.</summary>
public class CameraShaderReplacement : Component
{
    /// <summary>Defaults to the camera on the same object.</summary>
    [Authored] public Camera? m_camera;
    [Authored] public Shader? m_shader;
    /// <summary>Only objects whose shader has this tag are drawn. Empty means all.</summary>
    [Authored] public string m_tag = "";
    [Authored] public bool m_activated = true;

    public void SetShader(Shader? shader)
    {
        m_shader = shader;
        UpdateState();
    }

    public void UpdateState() => m_camera.OrNone()?.ReplaceShader(m_activated && IsActiveAndEnabled ? m_shader : null, m_tag);

    protected override void OnWake() => m_camera ??= Get<Camera>();
    protected override void OnEnabled() => UpdateState();
    protected override void OnDisabled() => UpdateState();
}
