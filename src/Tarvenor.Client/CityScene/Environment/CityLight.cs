namespace Tarvenor.CityScene.Environment;

/// <summary>Applies sun, sky, water and lamps of the side from which the city is seen. The sun turns with the camera, so that every building has a lit and a
/// shaded side.</summary>
public sealed class CityLight : Component, ICameraHooks
{
    static readonly int
        s_horizon = Shader.Id("_Horizon"), s_zenith = Shader.Id("_Zenith"), s_lamps = Shader.Id("_LampGlow"),
        s_shallow = Shader.Id("_Color"), s_deep = Shader.Id("_Color2");

    [Authored] public OrbitModel m_orbitModel;
    /// <summary>One for each section of the circle.</summary>
    [Authored] public LightMood[] m_moods = [];
    [Authored] public Light m_sun;
    [Authored] public LinearPicture m_picture;
    LightMood m_last = LightMood.Noon;

    public void OnBeforeRender(Camera camera)
    {
        var position = camera.Transform.Position;
        if (m_orbitModel.GetBlend(Maths.Normalize(position with { Y = 0 }), out int from, out int to, out float share))
            m_last = LightMood.Lerp(m_moods[from], m_moods[to], share);
        ref readonly var mood = ref m_last;
        float side = MathF.Atan2(position.X, position.Z) * Maths.RadiansToDegrees + mood.SunTurn, height = mood.SunHeight * Maths.DegreesToRadians;
        m_sun.Transform.Rotation = Maths.LookRotation(-Ground.Polar(side, MathF.Cos(height), MathF.Sin(height)));
        m_sun.Intensity = mood.SunPower;
        m_picture.Exposure = mood.Exposure;
        Shader.SetGlobal(s_horizon, mood.Horizon);
        Shader.SetGlobal(s_zenith, mood.Zenith);
        Shader.SetGlobal(s_lamps, mood.Lamps);
        WorldMaterials.River.Set(s_shallow, mood.Shallow);
        WorldMaterials.River.Set(s_deep, mood.Deep);
    }

    public void OnAfterRender(Camera camera) => Shader.SetGlobal(s_lamps, 0);
}
