namespace Tarvenor.Model.Guardians;

/// A captive was removed while it was ready to be sacrificed.
public sealed class GuardianRemovedSignal : Signal<GuardianRemovedSignalData>;
