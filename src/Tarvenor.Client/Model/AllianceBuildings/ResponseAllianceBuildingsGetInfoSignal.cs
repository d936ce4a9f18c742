using Tarvenor.Net;

namespace Tarvenor.Model.AllianceBuildings;

/// The server has sent a building, or that it is gone.
public sealed class ResponseAllianceBuildingsGetInfoSignal : Signal<Resp.AllianceBuildingInfo, ServerActionType>;
