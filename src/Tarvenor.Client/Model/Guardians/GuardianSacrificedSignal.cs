namespace Tarvenor.Model.Guardians;

/// <summary>The sacrifice that the player ordered has taken place. Raised by the screen that ordered it.</summary>
public sealed class GuardianSacrificedSignal : Signal<GuardianRemovedSignalData>;
