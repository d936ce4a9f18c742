namespace Tarvenor.CityScene.Feedback;

/// <summary>Lets the hospitals pulse while troops are being healed.</summary>
public sealed class BuildingFeedbackHospitalInProduction() : BuildingFeedbackView(UiLogicEventType.TroopData)
{
    static readonly int s_pulseSpeedId = Shader.Id("_PulseSpeed");

    /// <summary>The material that all hospitals share. It is not reset when one is destroyed, because the others go on.</summary>
    [Authored] public Material m_material;
    /// <summary>Radians per second.</summary>
    [Authored] public float m_pulseSpeed = 1;

    protected override void Show() => m_material.Set(s_pulseSpeedId, IsProductive(UiBuildingType.Hospital) ? m_pulseSpeed : 0);
}
