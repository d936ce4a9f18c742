namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Reports that the animator has reached the fully hidden state.</summary>
public sealed class DispatchHiddenStateReached : StateBehaviour
{
    public Action? OnHiddenStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnHiddenStateEnter?.Invoke();
}
