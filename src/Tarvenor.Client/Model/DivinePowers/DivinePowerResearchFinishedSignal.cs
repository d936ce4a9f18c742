namespace Tarvenor.Model.DivinePowers;

/// The power with this id has reached the level that was being researched.
public sealed class DivinePowerResearchFinishedSignal : Signal<string>;
