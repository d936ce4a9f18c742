namespace Tarvenor.Model.Alliances;

/// An alliance power is fully funded: its id, and the player who donated last.
public sealed class AllianceDivinePowerDonationCompletedSignal : Signal<string, int>;
