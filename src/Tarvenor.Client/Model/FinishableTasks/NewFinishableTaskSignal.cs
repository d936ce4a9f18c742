namespace Tarvenor.Model.FinishableTasks;

/// Another task can be finished free of charge.
public sealed class NewFinishableTaskSignal : Signal;
