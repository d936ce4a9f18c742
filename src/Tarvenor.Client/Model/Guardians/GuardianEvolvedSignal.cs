namespace Tarvenor.Model.Guardians;

/// <summary>One of the player's guardians has evolved. Carries the id of its kind and the new evolution.</summary>
public sealed class GuardianEvolvedSignal : Signal<string, int>;
