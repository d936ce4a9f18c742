namespace Tarvenor.CityScene.Feedback;

/// On a model: lights rise around it and a stripe of light runs over it, while the city's guardian makes the building better.
/// The stripe is in the material, which buildings of one kind share.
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

    /// Says it anew each time, for another building of its kind may have stopped.
    protected override void OnFrame()
    {
        if (!m_enabled || m_renderer.SharedMaterial is not { } material) return;
        if (!m_boostedEffect.IsPlaying) m_boostedEffect.Play();
        material.Set(s_sweepOnOff, 1);
        material.Set(s_offset, (float)(material.GetFloat(s_sweepSpeed) * Time.Now / SECONDS_AT_SPEED_ONE % 1));
    }

    protected override void OnDestroyed() => Stop();
}
