namespace Tarvenor.CityScene.Feedback;

/// <summary>The effect on buildings that the city's guardian boosts: rising lights, and a stripe of light that runs over the model.
/// The stripe is part of the material, which all buildings of a type share.</summary>
public sealed class BuildingBoostedEffect : Component
{
    const float SECONDS_AT_SPEED_ONE = 20;

    static readonly int s_offset = Shader.Id("_Offset"), s_sweepSpeed = Shader.Id("_SweepSpeed"), s_sweepOnOff = Shader.Id("_SweepOnOff");

    bool m_enabled;

    [Authored] public ParticleSystem m_boostedEffect;
    [Authored] public Renderer m_renderer;

    public void Play() => m_enabled = true;

    public void Stop()
    {
        if (!m_enabled) return;
        m_enabled = false;
        m_boostedEffect.Stop();
        m_boostedEffect.Clear();
        m_renderer.SharedMaterial?.Set(s_sweepOnOff, 0);
    }

    /// <summary>Sets the material in each frame, because another building of the type may have stopped its effect.</summary>
    protected override void OnFrame()
    {
        if (!m_enabled || m_renderer.SharedMaterial is not { } material) return;
        if (!m_boostedEffect.IsPlaying) m_boostedEffect.Play();
        material.Set(s_sweepOnOff, 1);
        material.Set(s_offset, (float)(material.GetFloat(s_sweepSpeed) * Time.Now / SECONDS_AT_SPEED_ONE % 1));
    }

    protected override void OnDestroyed() => Stop();
}
