namespace Tarvenor.CityScene.Feedback;

/// <summary>Plays an animation only while buildings of a type are productive.</summary>
public sealed class BuildingFeedbackToggleAnimation()
    : BuildingFeedbackView(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources | UiLogicEventType.BuildingData)
{
    [Authored] public ClipPlayer m_animator;
    [Authored] public UiBuildingType m_type;

    protected override void Show() => m_animator.Enabled = IsProductive(m_type);
}
