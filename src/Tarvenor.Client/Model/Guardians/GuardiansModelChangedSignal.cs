namespace Tarvenor.Model.Guardians;

/// <summary>The guardians changed.</summary>
public sealed class GuardiansModelChangedSignal : Signal;
