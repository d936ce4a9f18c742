namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Reports that the animator has entered the fade-out state.</summary>
public sealed class DispatchFadeOutStateReached : StateBehaviour
{
    public Action? OnFadeOutStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnFadeOutStateEnter?.Invoke();
}
