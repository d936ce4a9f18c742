namespace Tarvenor.CityScene.Buildings;

/// What shows from afar that the building works, or waits for the player.
public sealed partial class Building
{
    SceneObject? m_idleParticle;

    /// Made when it is first wanted. While somebody builds here, a timer hangs in its place.
    void EnableIdleParticle()
    {
        bool on = m_isIdling && !m_isConstructionSite;
        if (on && m_idleParticle == null && m_idleMarker != null) m_idleParticle = Life.Clone(m_idleMarker, Transform);
        if (m_idleParticle.OrNone() is not { } marker) return;
        marker.Transform.LocalPosition = m_overlayPos;
        marker.SetActive(on);
    }

    void UpdateIsProductive()
    {
        if (m_model.OrNone()?.Get<BuildingFeedback>() is not { } feedback) return;
        feedback.m_productive.SetActive(m_isProductive && !HasSite);
        feedback.m_boosted.SetActive(m_isBoosted && !HasSite);
    }

    /// Without an effect on this model it waits for the next one.
    void SpawnUpgradeCompletedEffect()
    {
        if (!m_pendingUpgradeCompletedEffect || m_model.OrNone()?.GetInChildren<BuildingFeedbackUpgradeCompleted>() is not { } effect) return;
        effect.StartEffect();
        m_pendingUpgradeCompletedEffect = false;
    }
}
