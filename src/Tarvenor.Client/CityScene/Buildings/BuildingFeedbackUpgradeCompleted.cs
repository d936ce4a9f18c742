using System.Collections;

namespace Tarvenor.CityScene.Buildings;

/// On a model: celebrates a finished upgrade.
public sealed class BuildingFeedbackUpgradeCompleted : Component
{
    [Authored] public SceneObject m_targetScenode;
    [Authored] public float m_lifetime = 3;

    /// Once more from the start if it runs already.
    public void StartEffect()
    {
        m_targetScenode.SetActive(false);
        m_targetScenode.SetActive(true);
        StartCoroutine(HideLater());
    }

    IEnumerator HideLater()
    {
        yield return new WaitSeconds(m_lifetime);
        m_targetScenode.SetActive(false);
    }
}
