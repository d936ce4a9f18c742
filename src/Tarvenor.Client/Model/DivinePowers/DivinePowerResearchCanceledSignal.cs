namespace Tarvenor.Model.DivinePowers;

/// Research of the power with this id has ended without a new level.
public sealed class DivinePowerResearchCanceledSignal : Signal<string>;
