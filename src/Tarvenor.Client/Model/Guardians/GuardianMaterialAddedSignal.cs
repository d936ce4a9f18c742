namespace Tarvenor.Model.Guardians;

/// The city gained material for a guardian; the guardian's id.
public sealed class GuardianMaterialAddedSignal : Signal<string>;
