/*
 * Passes state changes of the base button on to a single callback. The base calls `OnState`, which
 * translates the `ControlState`, stores the result in `CurrentState` and then invokes what
 * `SetCallback` has kept.
 */
namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A button that reports each change of its state.</summary>
public sealed class UiButtonWithStateTransition : Button
{
    public delegate void CbStateTransition(UiSelectionState state, bool instant);

    CbStateTransition? m_transitionCallback;

    public UiSelectionState CurrentState { get; private set; }

    public void SetCallback(CbStateTransition? callback) => m_transitionCallback = callback;

    protected override void OnState(ControlState state, bool instant)
    {
        CurrentState = state switch
        {
            ControlState.Normal => UiSelectionState.Normal,
            ControlState.Highlighted => UiSelectionState.Highlighted,
            ControlState.Pressed => UiSelectionState.Pressed,
            ControlState.Disabled => UiSelectionState.Disabled,
            _ => throw new ArgumentOutOfRangeException(nameof(state)),
        };
        // `CurrentState` is set before this call because a callback may read the property instead
        // of its argument, as `UiButtonWithTwoImages` does.
        m_transitionCallback?.Invoke(CurrentState, instant);
    }
}
