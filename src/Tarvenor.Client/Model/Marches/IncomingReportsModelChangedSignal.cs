namespace Tarvenor.Model.Marches;

/// <summary>The marches that come here changed, or which of them the player ignores.</summary>
public sealed class IncomingReportsModelChangedSignal : Signal;
