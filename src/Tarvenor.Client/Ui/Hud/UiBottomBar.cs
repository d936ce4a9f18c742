namespace Tarvenor.Ui.Hud;

/// <summary>Shows the action bar unless the game or the tutorial hides it.</summary>
public sealed class UiBottomBar : Component
{
    [Authored] public UiActionBar m_actionBar;
    /// <summary>The veil of a full screen ends above the bar. This is the rest of it, because the buttons do not always fill the whole width.</summary>
    [Authored] public SceneObject m_veil;
    bool m_disabledByGame, m_disabledByTutorial, m_isBelowFullScreen;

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

    public bool IsBelowFullScreen
    {
        set
        {
            m_isBelowFullScreen = value;
            UpdateActive();
        }
    }

    public void SetActive(bool active)
    {
        m_disabledByGame = !active;
        UpdateActive();
    }

    void UpdateActive()
    {
        SceneObject.SetActive(!m_disabledByGame && !m_disabledByTutorial);
        m_veil.SetActive(m_isBelowFullScreen && !m_disabledByGame);
    }
}
