namespace Tarvenor.Model.FinishableTasks;

/// Another task can be finished for nothing.
public sealed class NewFinishableTaskSignal : Signal;
