using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the state of one of the alliance's powers.</summary>
public sealed class AlliancesServiceDivinePowerSignal : Signal<Resp.ActiveAllianceDivinePower, ServerActionType>;
