namespace Tarvenor.CityScene.Buildings;

/// Markers that tell what the building does.
public sealed partial class Building
{
    SceneObject? m_idleParticle, m_isProductiveVisualization;

    void EnableIdleParticle(bool on) => Show(ref m_idleParticle, on, m_buildingFeedbackData?.GetBuildingIdleFeedbackObject(m_type));

    void UpdateIsProductive(bool productive) =>
        Show(ref m_isProductiveVisualization, productive && !m_isConstructionSite, m_buildingFeedbackData?.GetBuildingProductiveFeedbackObject(m_type));

    /// Made when it is first wanted, and only shown and hidden from then on.
    void Show(ref SceneObject? marker, bool on, SceneObject? template)
    {
        if (on && marker == null && template != null)
        {
            marker = Life.Clone(template, Transform);
            marker.Transform.LocalPosition = m_idleParticlePos;
        }
        marker.OrNone()?.SetActive(on);
    }

    /// Without an effect on this model it waits for the next one.
    void SpawnUpgradeCompletedEffect()
    {
        if (!m_pendingUpgradeCompletedEffect || m_model.OrNone()?.GetInChildren<BuildingFeedbackUpgradeCompleted>() is not { } effect) return;
        effect.StartEffect();
        m_pendingUpgradeCompletedEffect = false;
    }
}
