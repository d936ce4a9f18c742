namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Finishes all work on buildings that is near enough to its end to cost nothing.</summary>
public sealed class FinishFreeFinishableTasksSignal : Signal;
