namespace Tarvenor.Model.DivinePowers;

/// <summary>The power with this id has reached the level that was being researched.</summary>
public sealed class DivinePowerResearchFinishedSignal : Signal<string>;
