namespace Tarvenor.Services.StateMachines;

/// Configures the transitions that apply in every state. They take precedence over the current state's own.
public interface IAnyStateData<TState, TTrigger>
{
    /// <param name="state">The target, which may be registered later.</param>
    IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null);
}
