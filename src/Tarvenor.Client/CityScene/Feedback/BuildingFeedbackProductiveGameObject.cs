using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// Something that is there only while buildings of its kind produce.
public sealed class BuildingFeedbackProductiveGameObject() : BuildingFeedbackView(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData)
{
    [Authored] public SceneObject m_target;
    [Authored] public UiBuildingType m_type = UiBuildingType.Farm;

    protected override void Show() => m_target.SetActive(IsProductive(m_type));
}
