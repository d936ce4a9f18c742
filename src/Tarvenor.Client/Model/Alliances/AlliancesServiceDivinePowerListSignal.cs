using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent all powers of the alliance.</summary>
public sealed class AlliancesServiceDivinePowerListSignal : Signal<Resp.ActiveAllianceDivinePowerList, ServerActionType>;
