namespace Tarvenor.Model.Guardians;

/// <summary>A guardian of the player was captured, freed, sacrificed or brought back.</summary>
public sealed class GuardianStateChangedSignal : Signal<Resp.Guardian, GuardianStateChange>;
