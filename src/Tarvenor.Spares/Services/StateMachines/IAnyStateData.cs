namespace Tarvenor.Services.StateMachines;

/// <summary>Configures the transitions that apply in every state. They take precedence over the current state's own.</summary>
public interface IAnyStateData<TState, TTrigger>
{
    /// <param name="state">The target, which may be registered later.</param>
    IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null);
}
