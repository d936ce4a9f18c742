namespace Tarvenor.CityScene.Feedback;

/// <summary>Shows a sign while the player holds an enemy's guardian captive.</summary>
public sealed class BuildingFeedbackHasCapturedGuardian() : BuildingFeedbackView(UiLogicEventType.GuardianData)
{
    [Authored] public SceneObject m_target;

    protected override void Show() => m_target.SetActive(Data.GuardianDataProvider.HasEnemyGuardianCaptured());
}
