namespace Tarvenor.Ui.Framework.Dialogs;

/// On the state from which a piece can fade in again.
public sealed class DispatchFadeInStateReached : StateBehaviour
{
    public Action? OnFadeInStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnFadeInStateEnter?.Invoke();
}
