namespace Tarvenor.Model.DivinePowers;

/// <summary>Research of the power with this id has ended without a new level.</summary>
public sealed class DivinePowerResearchCanceledSignal : Signal<string>;
