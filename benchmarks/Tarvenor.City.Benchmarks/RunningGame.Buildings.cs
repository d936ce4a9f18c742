/*
 * Puts made-up alliance buildings into the client's map models, without involving the server. One
 * list feeds both the building model and the regions model, so that buildings and territories
 * match.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Benchmarks;

sealed partial class RunningGame
{
    /// <summary>Puts buildings of three alliances around a place: finished, under construction and burning, each on land of its own.</summary>
    public static void AddAllianceBuildings(int rows, IntVector2 around)
    {
        // With rows = 3, the x offsets are -5, 0 and 5, and the y offsets -4, 0 and 4. An even
        // number is off centre: rows = 4 gives x offsets from -10 to 5.
        List<Resp.MapAllianceBuilding> buildings = [.. Enumerable.Range(0, rows * rows).Select(i =>
            Building(i, around.x + (i % rows - rows / 2) * 5, around.y + (i / rows - rows / 2) * 4))];
        foreach (var building in buildings) Get<WmDataModel>().AllianceBuildingDataModel.AddElementIfNotExistsUpdateOtherwise(building);
        Get<WmAllianceRegionsModel>().SetAllianceBuildings(buildings, clear: false);
    }

    /// <summary>Simulates a movement of the picture by one tile.</summary>
    public static void RedrawTerritories() => Get<WmAllianceRegionsChangedSignal>().Dispatch();

    /// <summary>
    /// State and alliance both follow i % 3, so alliance 1 owns the finished buildings, 2 those
    /// that gain a point per second, and 3 those that lose one. Ids count down from -1.
    /// </summary>
    static Resp.MapAllianceBuilding Building(int i, int x, int y) => new()
    {
        id = -1 - i,
        type = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL + i % 4,
        level = 3,
        state = (i % 3) switch { 0 => AllianceBuildingState_ACTIVE, 1 => AllianceBuildingState_CONSTRUCTING, _ => AllianceBuildingState_INVADED },
        constructionPoints = 500,
        constructionPointsPerSecond = (i % 3) switch { 0 => 0, 1 => 1, _ => -1 },
        allianceInfo = new() { id = 1 + i % 3, name = "Alliance", tag = "ALL" },
        lowerLeftCoordinate = new() { x = x, y = y },
        upperRightCoordinate = new() { x = x + 1, y = y + 1 },
        territories = [new() { lowerLeftCoordinate = new() { x = x - 2, y = y - 2 }, upperRightCoordinate = new() { x = x + 3, y = y + 3 }, order = i }],
    };
}
