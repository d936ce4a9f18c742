namespace Tarvenor.Model.Guardians;

/// <summary>The city gained material for a guardian; the guardian's id.</summary>
public sealed class GuardianMaterialAddedSignal : Signal<string>;
