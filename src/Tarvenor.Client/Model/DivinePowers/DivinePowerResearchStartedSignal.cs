namespace Tarvenor.Model.DivinePowers;

/// <summary>Research of the power with this id has started.</summary>
public sealed class DivinePowerResearchStartedSignal : Signal<string>;
