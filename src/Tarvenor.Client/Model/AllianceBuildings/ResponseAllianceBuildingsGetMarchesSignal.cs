namespace Tarvenor.Model.AllianceBuildings;

/// The server has sent all marches to a building.
public sealed class ResponseAllianceBuildingsGetMarchesSignal : Signal<Resp.AllianceBuildingMarches>;
