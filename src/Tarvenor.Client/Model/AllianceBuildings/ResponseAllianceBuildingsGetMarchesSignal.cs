namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The server has sent all marches to a building.</summary>
public sealed class ResponseAllianceBuildingsGetMarchesSignal : Signal<Resp.AllianceBuildingMarches>;
