namespace Tarvenor.Model.Guardians;

/// A guardian of the player was captured, freed, sacrificed or brought back.
public sealed class GuardianStateChangedSignal : Signal<Resp.Guardian, GuardianStateChange>;
