namespace Tarvenor.Model.Guardians;

/// The sacrifice that the player ordered has taken place. Raised by the screen that ordered it.
public sealed class GuardianSacrificedSignal : Signal<GuardianRemovedSignalData>;
