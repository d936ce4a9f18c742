namespace Tarvenor.Ui.Framework.Dialogs;

/// Reports that the animator has reached the fully hidden state.
public sealed class DispatchHiddenStateReached : StateBehaviour
{
    public Action? OnHiddenStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnHiddenStateEnter?.Invoke();
}
