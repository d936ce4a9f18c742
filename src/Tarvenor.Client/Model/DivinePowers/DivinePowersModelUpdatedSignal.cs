namespace Tarvenor.Model.DivinePowers;

/// The divine powers changed.
public sealed class DivinePowersModelUpdatedSignal : Signal;
