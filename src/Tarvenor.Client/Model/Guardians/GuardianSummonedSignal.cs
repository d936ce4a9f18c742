namespace Tarvenor.Model.Guardians;

/// The player has a new guardian. Carries the id of its kind.
public sealed class GuardianSummonedSignal : Signal<string>;
