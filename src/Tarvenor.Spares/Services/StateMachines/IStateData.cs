namespace Tarvenor.Services.StateMachines;

/// <summary>Configures one state of a state machine. The calls can be chained.</summary>
public interface IStateData<TState, TTrigger>
{
    TState State { get; }

    /// <summary>Replaces the state's entry action.</summary>
    IStateData<TState, TTrigger> OnEntryAction(Action action);

    /// <summary>Replaces the state's exit action.</summary>
    IStateData<TState, TTrigger> OnExitAction(Action action);

    /// <param name="state">The target, which may be registered later.</param>
    IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null);
}
