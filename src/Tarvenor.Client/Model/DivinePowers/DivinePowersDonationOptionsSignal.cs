using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// <summary>The server sent what can be donated to a power.</summary>
public sealed class DivinePowersDonationOptionsSignal : Signal<Resp.AllianceDivinePowerDonationOptions, ServerActionType>;
