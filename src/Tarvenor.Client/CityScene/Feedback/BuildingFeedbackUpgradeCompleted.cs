using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// <summary>Plays the effect of a finished upgrade on a building's model.</summary>
public sealed class BuildingFeedbackUpgradeCompleted : UiView
{
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }

    [Authored] public SceneObject m_targetScenode;
    /// <summary>Seconds.</summary>
    [Authored] public float m_lifetime = 3;

    /// <summary>Restarts the effect if it is playing.</summary>
    public void StartEffect()
    {
        Hide();
        m_targetScenode.SetActive(true);
        DelayedCall(m_lifetime, Hide);
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        SceneSwitchedSignal.AddListener(Hide);
    }

    protected override void PreDestruct() => SceneSwitchedSignal.RemoveListener(Hide);

    void Hide() => m_targetScenode.SetActive(false);
}
