namespace Tarvenor.Model.FinishableTasks;

/// <summary>Another task can be finished free of charge.</summary>
public sealed class NewFinishableTaskSignal : Signal;
