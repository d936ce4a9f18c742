using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// The server sent the player's donation cooldown.
public sealed class DivinePowersDonationCooldownSignal : Signal<Resp.AllianceDivinePowerDonationCooldown, ServerActionType>;
