using Tarvenor.Net;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The server has sent a building, or that it is gone.</summary>
public sealed class ResponseAllianceBuildingsGetInfoSignal : Signal<Resp.AllianceBuildingInfo, ServerActionType>;
