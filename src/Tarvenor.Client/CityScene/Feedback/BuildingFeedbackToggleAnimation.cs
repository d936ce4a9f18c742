using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// Something that moves only while buildings of its kind produce.
public sealed class BuildingFeedbackToggleAnimation()
    : BuildingFeedbackView(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources | UiLogicEventType.BuildingData)
{
    [Authored] public ClipPlayer m_animator;
    [Authored] public UiBuildingType m_type;

    protected override void Show() => m_animator.Enabled = IsProductive(m_type);
}
