namespace Tarvenor.Model.Marches;

/// The marches that come here changed, or which of them the player ignores.
public sealed class IncomingReportsModelChangedSignal : Signal;
