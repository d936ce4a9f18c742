namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Reports that the animator has reached the fully shown state.</summary>
public sealed class DispatchNormalStateReached : StateBehaviour
{
    public Action? OnNormalStateEnter { get; set; }

    public override void OnEnter(Animator animator, float stateSeconds) => OnNormalStateEnter?.Invoke();
}
