namespace Tarvenor.Model.Alliances;

/// <summary>An alliance power is fully funded: its id, and the player who donated last.</summary>
public sealed class AllianceDivinePowerDonationCompletedSignal : Signal<string, int>;
