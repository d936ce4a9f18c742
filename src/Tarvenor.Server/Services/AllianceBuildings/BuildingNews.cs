using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Keeps the members of the owning and of the invading alliance informed.
sealed class BuildingNews(
    AllianceBuildingBook buildings, AllianceBuildingMessages messages, AllianceBook alliances, AllianceNews news, PlayerBook players)
{
    /// <param name="except">The player who gets the building as an answer; 0 for none.</param>
    /// <param name="leaving">An army that is about to go.</param>
    public void Tell(MapThingRow building, PushQueue push, long except = 0, MarchRow? leaving = null)
    {
        foreach (long player in Audience(building).Where(player => player != except)) push.Save(player, messages.Info(building, player, leaving));
    }

    /// Also tells an alliance that has nothing to do with the building any more.
    public void Tell(MapThingRow building, int alliance, PushQueue push)
    {
        foreach (long player in MembersOf(alliance)) push.Save(player, messages.Info(building, player));
    }

    /// Call before the building is removed.
    public void TellRemoval(MapThingRow building, PushQueue push)
    {
        foreach (long player in Audience(building)) push.Delete(player, messages.Info(building, player));
    }

    /// Call when a building has begun or ceased to help its alliance. The follow-ups then find the new modifiers.
    public void RefreshBonuses(MapThingRow building)
    {
        if (alliances.Find(building.Site!.AllianceId) is not { } alliance) return;
        alliances.Edit(alliance).BuildingPower = buildings.All.Where(each => each.Site!.AllianceId == alliance.Id && each.Site.GivesBonuses)
            .Sum(each => buildings.LevelOf(each).alliancePower);
        foreach (long player in news.PlayersOf(alliance)) players.Edit(player);
    }

    List<long> Audience(MapThingRow building) => [.. MembersOf(building.Site!.AllianceId), .. MembersOf(building.Site.InvaderId)];

    List<long> MembersOf(int alliance) => alliances.Find(alliance) is { } found ? news.PlayersOf(found) : [];
}
