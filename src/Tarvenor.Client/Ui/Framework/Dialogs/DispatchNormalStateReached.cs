namespace Tarvenor.Ui.Framework.Dialogs;

/// On the state in which a piece is fully shown.
public sealed class DispatchNormalStateReached : StateBehaviour
{
    public Action? OnNormalStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnNormalStateEnter?.Invoke();
}
