using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud;

/// The strip above the game: stocks, title, and the way back.
public sealed class UiTopBar : UiServerDrivenView
{
    bool m_disabledByGame, m_disabledByTutorial;

    public bool DisabledByTutorial
    {
        get => m_disabledByTutorial;
        set
        {
            m_disabledByTutorial = value;
            UpdateActive();
        }
    }

    public void SetActive(bool active)
    {
        m_disabledByGame = !active;
        UpdateActive();
    }

    void UpdateActive() => SceneObject.SetActive(!m_disabledByGame && !m_disabledByTutorial);
}
