namespace Tarvenor.Model.Rallies;

/// The player has seen a rally.
public sealed class RallySeenChangedSignal : Signal;
