using Tarvenor.CityScene.Guardians;

namespace Tarvenor.CityScene.Stages;

/// <summary>Colours the lamp and the ring of a stage like the guardian that it shows.</summary>
public sealed class StageGlow : Component
{
    const float SPEED = 4, AROUND_STATUES = 0.15f;

    static readonly Color s_cold = Color.Hex("#8FA0E8");

    [Authored] public MeshRenderer m_ring;
    [Authored] public Light m_light;
    Color m_color = s_cold;

    /// <summary>Null for an empty stage.</summary>
    public Guardian3DView? Guardian { get; set; }

    protected override void OnFrame()
    {
        var glow = Guardian is { InStateTransition: false, Asset: { IsLoaded: true } figure } ? figure.Asset.OrNone()?.Get<GuardianGlow>() : null;
        if (glow != null) m_color = Color.Lerp(m_color, Guardian!.IsAwake ? glow.m_color : s_cold * AROUND_STATUES, Maths.Clamp01(Time.Delta * SPEED));
        m_ring.Tint = m_color;
        m_light.Color = m_color;
    }
}
