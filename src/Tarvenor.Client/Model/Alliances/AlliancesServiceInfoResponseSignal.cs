using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the short record of an alliance.</summary>
public sealed class AlliancesServiceInfoResponseSignal : Signal<Shr.AllianceInfo, ServerActionType>;
