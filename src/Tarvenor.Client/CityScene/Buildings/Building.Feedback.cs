using Tarvenor.CityScene.Feedback;

namespace Tarvenor.CityScene.Buildings;

/// The signs over a building that is productive, idle or boosted. They are hidden during building work.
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

    /// Clones the template at the first use.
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

    /// If the model has no such effect, it stays pending for the next model.
    void SpawnUpgradeCompletedEffect()
    {
        if (!m_pendingUpgradeCompletedEffect || m_model.OrNone()?.GetInChildren<BuildingFeedbackUpgradeCompleted>() is not { } effect) return;
        effect.StartEffect();
        m_pendingUpgradeCompletedEffect = false;
    }
}
