using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the details of an alliance.</summary>
public sealed class AlliancesServiceDetailResponseSignal : Signal<Resp.AllianceDetail, ServerActionType>;
