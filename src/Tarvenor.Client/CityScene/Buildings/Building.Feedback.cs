using Tarvenor.CityScene.Feedback;

namespace Tarvenor.CityScene.Buildings;

/// What shows from afar that the building works, or waits for the player. Where somebody builds, a timer hangs in the place of such signs.
public sealed partial class Building
{
    SceneObject? m_idleParticle, m_isProductiveVisualization;

    void UpdateFeedback()
    {
        m_model.OrNone()?.Get<BuildingFeedback>()?.m_life.SetActive(!HasSite);
        EnableBoostedParticle();
        EnableIdleParticle();
        UpdateIsProductive();
    }

    void EnableBoostedParticle()
    {
        var effect = m_model.OrNone()?.GetInChildren<BuildingBoostedEffect>(inactive: true);
        if (m_isBoosted && !m_isConstructionSite) effect?.Play();
        else effect?.Stop();
    }

    void EnableIdleParticle() => ShowSign(ref m_idleParticle, m_buildingFeedbackData?.GetBuildingIdleFeedbackObject(m_type), m_isIdling);

    void UpdateIsProductive() =>
        ShowSign(ref m_isProductiveVisualization, m_buildingFeedbackData?.GetBuildingProductiveFeedbackObject(m_type), m_isProductive);

    /// It is made when it is first wanted.
    void ShowSign(ref SceneObject? sign, SceneObject? template, bool isWanted)
    {
        if (!isWanted || template == null || m_isConstructionSite)
        {
            sign?.SetActive(false);
            return;
        }
        sign ??= Life.Clone(template, Transform);
        sign.Transform.LocalPosition = m_idleParticlePos;
        sign.SetActive(true);
    }

    /// Without an effect on this model it waits for the next one.
    void SpawnUpgradeCompletedEffect()
    {
        if (!m_pendingUpgradeCompletedEffect || m_model.OrNone()?.GetInChildren<BuildingFeedbackUpgradeCompleted>() is not { } effect) return;
        effect.StartEffect();
        m_pendingUpgradeCompletedEffect = false;
    }
}
