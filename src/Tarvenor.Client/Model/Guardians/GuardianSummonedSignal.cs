namespace Tarvenor.Model.Guardians;

/// <summary>The player has a new guardian. Carries the id of its kind.</summary>
public sealed class GuardianSummonedSignal : Signal<string>;
