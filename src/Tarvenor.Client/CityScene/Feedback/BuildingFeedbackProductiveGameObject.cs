namespace Tarvenor.CityScene.Feedback;

/// <summary>Shows an object only while buildings of a type are productive.</summary>
public sealed class BuildingFeedbackProductiveGameObject() : BuildingFeedbackView(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData)
{
    [Authored] public SceneObject m_target;
    [Authored] public UiBuildingType m_type = UiBuildingType.Farm;

    protected override void Show() => m_target.SetActive(IsProductive(m_type));
}
