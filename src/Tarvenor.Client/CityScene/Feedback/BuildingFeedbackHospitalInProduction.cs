using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// Lets hospitals grow lighter and darker while they heal.
public sealed class BuildingFeedbackHospitalInProduction() : BuildingFeedbackView(UiLogicEventType.TroopData)
{
    static readonly int s_pulseSpeedId = Shader.Id("_PulseSpeed");

    /// That of all hospitals and of nothing else. So it stays as it is when one of them goes: the others heal on.
    [Authored] public Material m_material;
    /// Radians per second.
    [Authored] public float m_pulseSpeed = 1;

    protected override void Show() => m_material.Set(s_pulseSpeedId, IsProductive(UiBuildingType.Hospital) ? m_pulseSpeed : 0);
}
