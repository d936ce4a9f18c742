namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Reports that the animator has reached the state from which a window can fade in again.</summary>
public sealed class DispatchFadeInStateReached : StateBehaviour
{
    public Action? OnFadeInStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnFadeInStateEnter?.Invoke();
}
