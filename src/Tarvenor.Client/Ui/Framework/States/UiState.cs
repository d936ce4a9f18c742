namespace Tarvenor.Ui.Framework.States;

/// <summary>A state with the objects that are visible in it and the model changes that it subscribes to.</summary>
public sealed record UiState : IUiState
{
    public SceneObject[] m_gameObjects = [];
    public string m_name = "";
    public UiLogicEventType m_eventType, m_eventType2;
    public bool m_requiresOneSecondUpdate;
    public UiStyleSwitcherState m_styleSwitcherState;

    public string Name => m_name;
    public UiLogicEventType EventType => m_eventType;
    public UiLogicEventType EventType2 => m_eventType2;
    public bool RequiresOneSecondUpdate => m_requiresOneSecondUpdate;
    public UiStyleSwitcherState StyleSwitcherState => m_styleSwitcherState;

    public void Enter() => SetActive(true);
    public void Exit() => SetActive(false);

    void SetActive(bool active)
    {
        for (int i = m_gameObjects.Length - 1; i >= 0; i--) m_gameObjects[i].SetActive(active);
    }
}
