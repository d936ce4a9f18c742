namespace Tarvenor.Services.StateMachines;

/// Configures one state of a state machine. The calls can be chained.
public interface IStateData<TState, TTrigger>
{
    TState State { get; }

    /// Replaces the state's entry action.
    IStateData<TState, TTrigger> OnEntryAction(Action action);

    /// Replaces the state's exit action.
    IStateData<TState, TTrigger> OnExitAction(Action action);

    /// <param name="state">The target, which may be registered later.</param>
    IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null);
}
