/*
 * Turns a chosen `Mode` into the shader, tag and activation flag that the base class hands to the
 * camera. `SetMode` does all the work and runs again with the stored mode whenever the component
 * is enabled, so an authored mode takes effect without a call.
 */
using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Gfx;

/// <summary>Diagnostic views of a 3D scene. The shaders in "Debug/" say how to read each of them.</summary>
public sealed class CameraDebugShaders : CameraShaderReplacement
{
    public enum Mode
    {
        Off = 0,
        MipMaps = 1,
        Overdraw = 2,
        TextureSize = 3,
        White = 4,
        AmbientOcclusion = 5,
        Normals = 6,
        PolygonDensity = 7,
    }

    const string OPAQUE_TAG = "RenderType";

    static readonly int s_densityScale = Shader.Id("_PolygonDensityScale"), s_densityOffset = Shader.Id("_PolygonDensityOffset");

    [Authored] public Mode m_mode;
    /// <summary>Disabled in the overdraw view, because it would repaint the black background.</summary>
    [Authored] public OrbitalEnvironment? m_environment;
    [Authored] public float m_polygonDensityScale = -1, m_polygonDensityOffset = 0.5f;

    /// <summary>
    /// The member's name is part of the shader's path: `Normals` finds "Debug/Normals". `Off` and
    /// numbers outside the enum give null.
    /// </summary>
    public static Shader? GetShaderFromMode(Mode mode) => mode is > Mode.Off and <= Mode.PolygonDensity ? Shader.Find($"Debug/{mode}") : null;

    public void SetMode(Mode mode)
    {
        m_mode = mode;
        m_environment.OrNone()?.Enabled = mode != Mode.Overdraw;
        if (mode == Mode.Overdraw) m_camera.OrNone()?.Background = Color.Black;
        Shader.SetGlobal(s_densityScale, m_polygonDensityScale);
        Shader.SetGlobal(s_densityOffset, m_polygonDensityOffset);
        // Tag and flag must be set before `SetShader`, which passes both on to the camera at once.
        m_tag = mode == Mode.MipMaps ? OPAQUE_TAG : "";
        m_activated = mode != Mode.Off;
        SetShader(GetShaderFromMode(mode));
    }

    protected override void OnEnabled() => SetMode(m_mode);
}
