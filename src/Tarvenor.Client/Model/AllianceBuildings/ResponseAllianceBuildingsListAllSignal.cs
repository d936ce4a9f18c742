namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The server has sent all buildings that concern the player's alliance.</summary>
public sealed class ResponseAllianceBuildingsListAllSignal : Signal<Resp.AllianceBuildingInfoList>;
