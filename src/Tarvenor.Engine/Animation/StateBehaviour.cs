namespace Tarvenor.Engine;

/// Hears when an animator enters and leaves a state. Each animator has its own.
public abstract class StateBehaviour
{
    public virtual void OnEnter(Animator animator, float stateSeconds) { }
    public virtual void OnExit(Animator animator) { }
}
