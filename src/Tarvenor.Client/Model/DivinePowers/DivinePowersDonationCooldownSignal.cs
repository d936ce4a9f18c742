using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// <summary>The server sent the player's donation cooldown.</summary>
public sealed class DivinePowersDonationCooldownSignal : Signal<Resp.AllianceDivinePowerDonationCooldown, ServerActionType>;
