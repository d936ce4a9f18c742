namespace Tarvenor.Ui.Framework.States;

/// One state of a view.
public interface IUiState
{
    string Name { get; }
    UiLogicEventType EventType { get; }
    UiLogicEventType EventType2 { get; }
    bool RequiresOneSecondUpdate { get; }
    UiStyleSwitcherState StyleSwitcherState { get; }
    void Enter();
    void Exit();
}
