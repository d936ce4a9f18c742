namespace Tarvenor.Engine;

/// <summary>Is notified when an animator enters or leaves a state. Each animator has its own instance.</summary>
public abstract class StateBehaviour
{
    public virtual void OnEnter(Animator animator, float stateSeconds) { }
    public virtual void OnExit(Animator animator) { }
}
