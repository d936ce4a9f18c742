namespace Tarvenor.Model.DivinePowers;

/// Research of the power with this id has started.
public sealed class DivinePowerResearchStartedSignal : Signal<string>;
