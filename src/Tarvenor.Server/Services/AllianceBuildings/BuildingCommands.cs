using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Developer commands for the buildings of the player's alliance.
[DeveloperCommands]
sealed class BuildingCommands(AllianceBuildingBook buildings, BuildingProgress progress, BuildingRaids raids, AllianceGate gate)
{
    const int DAY = 86_400;

    /// Ends all construction and repair, and fills the stocks.
    [Method("alliance/finish_buildings")]
    Answer Finish(long player, PushQueue push)
    {
        foreach (var building in buildings.Of(gate.Own(player).Id).Where(building => !building.Site!.HasInvaders))
        {
            var (site, level) = (buildings.Edit(building), buildings.LevelOf(building));
            bool isIdle = site.State == Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE;
            (site.Points, site.Stock) = (level.constructionPoints, level.resourcesTotal);
            if (!isIdle) progress.Change(building, push);
        }
        return Answer.Ack;
    }

    /// Bots reach a building that the alliance holds after so many seconds.
    [Method("alliance/attack_building")]
    Answer Attack(long player, Req.GenericMessage request)
    {
        int alliance = gate.Own(player).Id;
        var building = buildings.All.FirstOrDefault(building => building.Site is { IsConstructed: true } site && site.HolderId == alliance)
            ?? throw Refusal.UnknownId();
        return raids.SetOut(building, (int)request.Number("seconds", least: 1, most: DAY)) != null ? Answer.Ack : throw Refusal.WrongState();
    }
}
