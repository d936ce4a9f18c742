namespace Tarvenor.Model.Guardians;

/// The guardians changed.
public sealed class GuardiansModelChangedSignal : Signal;
