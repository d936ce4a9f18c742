using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent the details of an alliance.
public sealed class AlliancesServiceDetailResponseSignal : Signal<Resp.AllianceDetail, ServerActionType>;
