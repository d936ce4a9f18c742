using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.States;

/// Shows one state of a view at a time. It has at least one.
public sealed class UiStateManager : Component
{
    [Authored] public UiServerDrivenView? m_view;
    /// Empty: the first one.
    [Authored] public string m_defaultStateName = "";
    [Authored] public UiState[] m_states = [];

    IUiState? m_currentState;

    /// The name of the state that was entered.
    public event Action<string>? StateEntered;
    /// For those who change the look with the state.
    public event Action<UiStyleSwitcherState>? LookChanged;

    public string CurrentState => m_currentState?.Name ?? "";

    /// False if nothing changed: the state is shown already, or there is none of that name.
    public bool SetState(string stateName)
    {
        if (m_currentState?.Name == stateName || Array.Find(m_states, s => s.Name == stateName) is not { } next) return false;
        m_currentState?.Exit();
        m_currentState = next;
        next.Enter();
        StateEntered?.Invoke(stateName);
        m_view?.UpdateEventType(MaskOf(next));
        LookChanged?.Invoke(next.StyleSwitcherState);
        return true;
    }

    protected override void OnWake()
    {
        foreach (var state in m_states) state.Exit();
        SetState(m_defaultStateName.Length > 0 ? m_defaultStateName : m_states[0].Name);
    }

    static UiLogicEventType MaskOf(IUiState state) =>
        state.EventType | state.EventType2 | (state.RequiresOneSecondUpdate ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
}
