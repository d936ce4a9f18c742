namespace Tarvenor.Ui.Hud;

/// Shows the action bar unless the game or the tutorial hides it.
public sealed class UiBottomBar : Component
{
    [Authored] public UiActionBar m_actionBar;
    bool m_disabledByGame, m_disabledByTutorial;

    public UiActionBar ActionBar => m_actionBar;
    public bool IsActiveInHierarchy => SceneObject.ActiveInHierarchy;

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
