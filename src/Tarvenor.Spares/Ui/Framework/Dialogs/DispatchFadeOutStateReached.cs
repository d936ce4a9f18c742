namespace Tarvenor.Ui.Framework.Dialogs;

/// Reports that the animator has entered the fade-out state.
public sealed class DispatchFadeOutStateReached : StateBehaviour
{
    public Action? OnFadeOutStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnFadeOutStateEnter?.Invoke();
}
