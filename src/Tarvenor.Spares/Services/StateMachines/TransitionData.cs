/*
 * Pairs a target state with an optional action, run between the exit and entry actions.
 */
namespace Tarvenor.Services.StateMachines;

readonly record struct TransitionData<TState>(TState TargetState, Action? TransitionAction);
