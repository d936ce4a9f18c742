/*
 * Holds what the state machine looks up when a trigger arrives: the transitions by trigger, and
 * the actions to run on entry and exit. The configuring methods return the same object, which
 * makes chaining work.
 */
namespace Tarvenor.Services.StateMachines;

/// <summary>One state of a state machine, with its actions and outgoing transitions.</summary>
sealed class StateData<TState, TTrigger>(TState state) : IStateData<TState, TTrigger>, IAnyStateData<TState, TTrigger> where TTrigger : notnull
{
    readonly Dictionary<TTrigger, TransitionData<TState>> _transitionList = [];

    public TState State { get; } = state;
    public Action? EntryAction { get; private set; }
    public Action? ExitAction { get; private set; }

    public IStateData<TState, TTrigger> OnEntryAction(Action action)
    {
        EntryAction = action;
        return this;
    }

    public IStateData<TState, TTrigger> OnExitAction(Action action)
    {
        ExitAction = action;
        return this;
    }

    public IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null)
    {
        // A trigger can lead to one target only; adding it twice throws. The target is not checked
        // here, but an unregistered one makes the machine throw when it changes state.
        _transitionList.Add(trigger, new(state, transitionAction));
        return this;
    }

    public bool TryGetTransition(TTrigger trigger, out TransitionData<TState> transition) => _transitionList.TryGetValue(trigger, out transition);
}
