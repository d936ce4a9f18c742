using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Upgrades an alliance's buildings to the level that its research allows.</summary>
sealed class BuildingGrowth(AllianceBuildingBook buildings, BuildingResearch research, BuildingProgress progress, BuildingNews news)
{
    /// <summary>Finished buildings are upgraded at once. Unfinished or damaged ones then need more work.</summary>
    public void Follow(AllianceRow alliance, PushQueue push)
    {
        foreach (var building in buildings.Of(alliance.Id).Where(building => building.Level < research.LevelOf(alliance, building.Building)))
        {
            var site = buildings.Edit(building);
            building.Level = research.LevelOf(alliance, building.Building);
            var level = buildings.LevelOf(building);
            building.Territory = level.territorySize;
            if (site.State is AllianceBuildingState_ACTIVE or AllianceBuildingState_REGENERATING) site.Points = level.constructionPoints;
            news.RefreshBonuses(building);
            progress.Recount(building, push);
        }
    }
}
