namespace Tarvenor.Model.Guardians;

/// <summary>A captive was removed while it was ready to be sacrificed.</summary>
public sealed class GuardianRemovedSignal : Signal<GuardianRemovedSignalData>;
