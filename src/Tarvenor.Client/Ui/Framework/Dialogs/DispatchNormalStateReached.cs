namespace Tarvenor.Ui.Framework.Dialogs;

/// On the state in which a piece is fully shown.
public sealed class DispatchNormalStateReached : StateBehaviour
{
    public Action? Callback { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => Callback?.Invoke();
}
