namespace Tarvenor.CityScene.Feedback;

/// Shows a sign while the player holds an enemy's guardian captive.
public sealed class BuildingFeedbackHasCapturedGuardian() : BuildingFeedbackView(UiLogicEventType.GuardianData)
{
    [Authored] public SceneObject m_target;

    protected override void Show() => m_target.SetActive(Data.GuardianDataProvider.HasEnemyGuardianCaptured());
}
