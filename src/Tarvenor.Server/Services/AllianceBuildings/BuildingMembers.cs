using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Ends the armies and buildings of members who leave an alliance, and of an alliance that disbands.</summary>
sealed class BuildingMembers(
    AllianceBuildingBook buildings, BuildingArmies armies, BuildingExits exits, BuildingProgress progress, BuildingRemoval removal, Occupation occupation)
    : IAlliancePart
{
    /// <summary>Loads the buildings of the new alliance, because those of bots are only created on first access and the player now has their bonuses.</summary>
    public void Welcome(long player, AllianceRow alliance, PushQueue push) => buildings.Of(alliance.Id);

    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var building in buildings.All.Where(building => building.Site!.HolderId == alliance.Id))
        {
            var own = armies.All(building).Where(march => march.Owner == person).ToArray();
            if (own.Length == 0) continue;
            foreach (var march in own) exits.SendHome(march, building, ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_LEFT_ALLIANCE, push);
            progress.Recount(building, push);
        }
    }

    public void Disband(AllianceRow alliance, PushQueue push)
    {
        foreach (var invaded in buildings.All.Where(building => building.Site!.InvaderId == alliance.Id)) occupation.End(invaded, push);
        foreach (var building in buildings.Of(alliance.Id).OrderByDescending(AllianceBuildingBook.IsCitadel).ToArray())
            if (buildings.Find(building.Id) != null) removal.Remove(building, push);
    }
}
