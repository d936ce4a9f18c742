namespace Tarvenor.Ui.Framework.Dialogs;

/// On the state in which a piece is fully hidden.
public sealed class DispatchHiddenStateReached : StateBehaviour
{
    public Action? OnHiddenStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnHiddenStateEnter?.Invoke();
}
