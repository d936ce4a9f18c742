using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent the state of one of the alliance's powers.
public sealed class AlliancesServiceDivinePowerSignal : Signal<Resp.ActiveAllianceDivinePower, ServerActionType>;
