namespace Tarvenor.Ui.Framework.Signals;

/// Finishes all work on buildings that is near enough to its end to cost nothing.
public sealed class FinishFreeFinishableTasksSignal : Signal;
