using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Sends changes of a building to the members of the owning and the invading alliance.</summary>
sealed class BuildingNews(
    AllianceBuildingBook buildings, AllianceBuildingMessages messages, BuildingArmies armies, AllianceBook alliances, AllianceNews news, PlayerBook players)
    : IWorldFollowUp
{
    /// <summary>The armies on their way at the end of the last step.</summary>
    HashSet<(long Building, long March)> _coming = [];

    /// <summary>Tells of armies that have set out or turned back, whatever the cause.</summary>
    public void Follow(PushQueue push)
    {
        var coming = armies.OnTheWay.Select(march => (march.TargetId, march.Id)).ToHashSet();
        _coming.SymmetricExceptWith(coming);
        foreach (long id in _coming.Select(army => army.Building).Distinct())
            if (buildings.Find(id) is { } building) Tell(building, push);
        _coming = coming;
    }

    /// <param name="except">The player who receives the building in a response; 0 for none.</param>
    /// <param name="leaving">An army that is about to leave.</param>
    public void Tell(MapThingRow building, PushQueue push, long except = 0, MarchRow? leaving = null)
    {
        foreach (long player in Audience(building).Where(player => player != except)) push.Save(player, messages.Info(building, player, leaving));
    }

    /// <summary>Also notifies an alliance that has just lost the building.</summary>
    public void Tell(MapThingRow building, int alliance, PushQueue push)
    {
        foreach (long player in MembersOf(alliance)) push.Save(player, messages.Info(building, player));
    }

    /// <summary>Call this before the building is removed.</summary>
    public void TellRemoval(MapThingRow building, PushQueue push)
    {
        foreach (long player in Audience(building)) push.Delete(player, messages.Info(building, player));
    }

    /// <summary>Marks the members as changed, so that the follow-ups update their modifiers. Call this when a building's bonus begins or ends.</summary>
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
