namespace Tarvenor.Services.StateMachines;

/// <summary>A state machine that is configured first, started with `Finalize`, and then driven by triggers.
/// Triggers are not queued: one that is executed from inside an action takes effect at once.</summary>
public sealed class FiniteStateMachine<TState, TTrigger> : IDisposable where TState : notnull where TTrigger : notnull
{
    readonly Dictionary<TState, StateData<TState, TTrigger>> _states = [];
    readonly StateData<TState, TTrigger> _anyState = new(default!);
    StateData<TState, TTrigger>? _currentState;

    /// <summary>Raised with the current state for a trigger that has no transition.</summary>
    public event Action<TState, TTrigger>? OnStateTransitionNotPossible;

    public bool IsFinalized => _currentState != null;
    public TState CurrentState => Current.State;

    public IAnyStateData<TState, TTrigger> AnyState
    {
        get
        {
            ThrowIfFinalized();
            return _anyState;
        }
    }

    StateData<TState, TTrigger> Current => _currentState ?? throw new InvalidOperationException("State machine is not finalized.");

    public IStateData<TState, TTrigger> AddState(TState state)
    {
        ThrowIfFinalized();
        var data = new StateData<TState, TTrigger>(state);
        _states.Add(state, data);
        return data;
    }

    /// <summary>Ends the configuration and enters the initial state.</summary>
    public void Finalize(TState initialState)
    {
        ThrowIfFinalized();
        if (!_states.ContainsKey(initialState)) throw new ArgumentException("InitialState is not registered");
        ChangeState(new(initialState, null));
    }

    public void ExecuteTrigger(TTrigger trigger)
    {
        var current = Current;
        if (_anyState.TryGetTransition(trigger, out var transition) || current.TryGetTransition(trigger, out transition)) ChangeState(transition);
        else OnStateTransitionNotPossible?.Invoke(current.State, trigger);
    }

    /// <summary>Removes all states, so that the machine can be configured again. Any-state transitions and event handlers remain.</summary>
    public void Dispose()
    {
        _states.Clear();
        _currentState = null;
    }

    void ChangeState(TransitionData<TState> transition)
    {
        _currentState?.ExitAction?.Invoke();
        transition.TransitionAction?.Invoke();
        _currentState = _states[transition.TargetState];
        _currentState.EntryAction?.Invoke();
    }

    void ThrowIfFinalized()
    {
        if (IsFinalized) throw new InvalidOperationException("State machine was already finalized.");
    }
}
