/*
 * Lets UiStateManager exit one state, enter the next and join its event types into the view's
 * update mask.
 */
namespace Tarvenor.Ui.Framework.States;

/// <summary>One state of a view.</summary>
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
