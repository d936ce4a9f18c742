namespace Tarvenor.Ui.Framework.Dialogs;

/// On the state in which a piece fades out.
public sealed class DispatchFadeOutStateReached : StateBehaviour
{
    public Action? OnFadeOutStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnFadeOutStateEnter?.Invoke();
}
