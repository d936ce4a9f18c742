namespace Tarvenor.Model.Guardians;

/// One of the player's guardians has evolved. Carries the id of its kind and the new evolution.
public sealed class GuardianEvolvedSignal : Signal<string, int>;
