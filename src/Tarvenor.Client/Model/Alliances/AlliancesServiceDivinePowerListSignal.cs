using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent all powers of the alliance.
public sealed class AlliancesServiceDivinePowerListSignal : Signal<Resp.ActiveAllianceDivinePowerList, ServerActionType>;
