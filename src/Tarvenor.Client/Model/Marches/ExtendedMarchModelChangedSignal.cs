namespace Tarvenor.Model.Marches;

/// The player's own marches changed.
public sealed class ExtendedMarchModelChangedSignal : Signal;
