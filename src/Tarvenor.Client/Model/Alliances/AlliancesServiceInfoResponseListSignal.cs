using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent a list of alliances. The third value is true for the answer to a search, and the last one is
/// the index of the first alliance.</summary>
public sealed class AlliancesServiceInfoResponseListSignal : Signal<List<Shr.AllianceInfo>, ServerActionType, bool, int>;
