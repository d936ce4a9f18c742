using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// The server sent what can be donated to a power.
public sealed class DivinePowersDonationOptionsSignal : Signal<Resp.AllianceDivinePowerDonationOptions, ServerActionType>;
