using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Sends reports about alliance buildings to the members.</summary>
sealed class BuildingReports(AllianceBook alliances, AllianceNews news, AllianceBuildingMessages messages, MapBook map, ReportBook reports)
{
    /// <param name="summary">Returns the summary for each reader.</param>
    /// <param name="culprit">The player or bot that demolished or attacked the building; 0 for none.</param>
    /// <param name="fallen">The types of the buildings that were removed together with it.</param>
    public void Add(
        MapThingRow building, int alliance, Func<long, Shr.ReportSummary> summary, PushQueue push, long culprit = 0,
        IEnumerable<Shr.AllianceBuildingType>? fallen = null)
    {
        if (alliances.Find(alliance) is not { } readers) return;
        bool isCitadel = AllianceBuildingBook.IsCitadel(building);
        var person = culprit == 0 ? null : news.Info(culprit);
        var home = culprit == 0 ? null : map.CityOf(culprit)?.Tile.ToMessage();
        foreach (long reader in news.PlayersOf(readers))
        {
            var info = messages.Info(building, reader);
            reports.Add(reader, OtherDrafts.AllianceBuilding(summary(reader), new()
            {
                buildingInfo = new() { type = building.Building, level = building.Level, coordinates = building.Tile.ToMessage() },
                allianceBuildingInfo = info,
                attackerInfo = person == null ? null : new() { attacker = person, attackerCoordinates = home },
                buildingDemolishedInfo = new()
                {
                    demolisher = person,
                    demolisherCoordinates = home,
                    citadelInfo = isCitadel ? new() { demolishedBuildingTypes = [.. fallen ?? []] } : null,
                    resourceGroundInfo = isCitadel ? null : new() { wastedResourceAmount = building.Site!.Stock },
                },
            }), push);
        }
    }
}
