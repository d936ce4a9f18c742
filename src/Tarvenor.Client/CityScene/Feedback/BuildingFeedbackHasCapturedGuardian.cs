using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// A sign that is there while the player holds a guardian of his enemies.
public sealed class BuildingFeedbackHasCapturedGuardian() : BuildingFeedbackView(UiLogicEventType.GuardianData)
{
    [Authored] public SceneObject m_target;

    protected override void Show() => m_target.SetActive(Data.GuardianDataProvider.HasEnemyGuardianCaptured());
}
