using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent a list of alliances. The last value is true for the answer to a search.
public sealed class AlliancesServiceInfoResponseListSignal : Signal<List<Shr.AllianceInfo>, ServerActionType, bool>;
