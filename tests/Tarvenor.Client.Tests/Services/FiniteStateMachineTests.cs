/*
 * Exercises the state machine with a small door whose actions write to a log, so that their order
 * can be compared as text. The constructor only configures it. Each test then calls Finalize,
 * which enters the first state and allows triggers.
 */
using Tarvenor.Services.StateMachines;

namespace Tarvenor.Client.Tests.Services;

public sealed class FiniteStateMachineTests : IDisposable
{
    readonly FiniteStateMachine<string, string> _door = new();
    readonly List<string> _log = [];

    public FiniteStateMachineTests()
    {
        // "knock" leads back to the same state, which still runs its exit and entry actions.
        AddState("shut").AddTransition("open", "push", () => _log.Add("creak")).AddTransition("shut", "knock").AddTransition("open", "kick");
        AddState("open");
        AddState("broken");
        _door.AnyState.AddTransition("broken", "kick");
        // An impossible trigger raises this event and leaves the state alone, rather than
        // throwing.
        _door.OnStateTransitionNotPossible += (state, trigger) => _log.Add($"no {trigger} when {state}");
    }

    public void Dispose() => _door.Dispose();

    [Theory]
    [InlineData("push", "open", "-shut creak +open")]
    [InlineData("knock", "shut", "-shut +shut")]
    [InlineData("kick", "broken", "-shut +broken")]           // the any-state transition has priority
    [InlineData("pull", "shut", "no pull when shut")]
    public void A_trigger_runs_exit_transition_and_entry_in_that_order(string trigger, string state, string actions)
    {
        // Entering the first state runs its entry action, so each expected log starts with
        // "+shut".
        _door.Finalize("shut");
        _door.ExecuteTrigger(trigger);
        Assert.Equal((state, $"+shut {actions}"), (_door.CurrentState, string.Join(' ', _log)));
    }

    [Fact]
    public void Configuring_and_running_exclude_each_other()
    {
        // An unknown first state is refused and the machine stays unfinished, which is why the
        // trigger fails next.
        Assert.Throws<ArgumentException>(() => _door.Finalize("ajar"));
        Assert.Throws<InvalidOperationException>(() => _door.ExecuteTrigger("push"));
        _door.Finalize("shut");
        Assert.Throws<InvalidOperationException>(() => _door.AddState("ajar"));

        // Dispose clears the states and permits configuring again. The new "shut" has no
        // transitions of its own, so "kick" works only because those of AnyState are kept.
        _door.Dispose();
        AddState("shut");
        AddState("broken");
        _door.Finalize("shut");
        _door.ExecuteTrigger("kick");
        Assert.Equal("broken", _door.CurrentState);
    }

    /// <summary>
    /// Logs "+" on entry and "-" on exit, and returns the state so that transitions can be chained.
    /// </summary>
    IStateData<string, string> AddState(string state) =>
        _door.AddState(state).OnEntryAction(() => _log.Add($"+{state}")).OnExitAction(() => _log.Add($"-{state}"));
}
