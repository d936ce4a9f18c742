using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.States;

/// <summary>Shows one state of a view at a time. At least one state must be configured.</summary>
public sealed class UiStateManager : Component
{
    [Authored] public UiServerDrivenView? m_view;
    /// <summary>The initial state's name; if empty, the first state.</summary>
    [Authored] public string m_defaultStateName = "";
    [Authored] public UiState[] m_states = [];

    IUiState? m_currentState;

    /// <summary>The name of the state that was entered.</summary>
    public event Action<string>? m_onStateEntered;

    /// <summary>Returns false if the state is already active or does not exist.</summary>
    public bool SetState(string stateName)
    {
        if (m_currentState?.Name == stateName || Array.Find(m_states, s => s.Name == stateName) is not { } next) return false;
        m_currentState?.Exit();
        m_currentState = next;
        next.Enter();
        m_onStateEntered?.Invoke(stateName);
        m_view?.UpdateEventType(MaskOf(next));
        SetStyleSwitcher(next.StyleSwitcherState);
        return true;
    }

    protected override void OnWake()
    {
        foreach (var state in m_states) state.Exit();
        SetState(m_defaultStateName.Length > 0 ? m_defaultStateName : m_states[0].Name);
    }

    /// <summary>Sets the style switcher on the same object, if there is one.</summary>
    void SetStyleSwitcher(UiStyleSwitcherState look)
    {
        if (Get<UiStyleSwitcher>() is not { } switcher) return;
        switcher.Disabled = look == UiStyleSwitcherState.Disabled;
        switcher.Selected = look == UiStyleSwitcherState.Selected;
    }

    static UiLogicEventType MaskOf(IUiState state) =>
        state.EventType | state.EventType2 | (state.RequiresOneSecondUpdate ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
}
