namespace Tarvenor.Model.AllianceBuildings;

/// The server has sent all buildings that concern the player's alliance.
public sealed class ResponseAllianceBuildingsListAllSignal : Signal<Resp.AllianceBuildingInfoList>;
