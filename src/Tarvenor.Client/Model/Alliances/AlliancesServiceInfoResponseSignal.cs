using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent the short record of an alliance.
public sealed class AlliancesServiceInfoResponseSignal : Signal<Shr.AllianceInfo, ServerActionType>;
