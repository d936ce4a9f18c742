/*
 * Builds two messages about an alliance building. Info is made for one viewer and includes army
 * counts and possible actions; OnMap has no viewer, leaves these out and adds the territory. Both
 * need the building's Site: Info expects it to be filled in by the caller, while OnMap fetches the
 * building through AllianceBuildingBook, which sees to it.
 */
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Converts alliance buildings to messages.</summary>
sealed class AllianceBuildingMessages(AllianceBuildingBook buildings, BuildingArmies armies, AllianceBook alliances)
{
    /// <summary>The building as the viewer sees it: only the alliance that holds it sees the armies inside, and the
    /// actions depend on the viewer's side.</summary>
    /// <param name="leaving">An army that is about to leave and is therefore not counted.</param>
    public Resp.AllianceBuildingInfo Info(MapThingRow building, long viewer, MarchRow? leaving = null)
    {
        var site = building.Site!;
        // 0 stands for a viewer without an alliance, who therefore matches no holder with a real
        // id.
        int side = alliances.MemberOf(viewer)?.AllianceId ?? 0;
        // The holder is the invader while there is one. If alliance 7 has invaded a building of
        // alliance 4, viewers from 7 see the armies and the owners from 4 do not.
        bool isInside = side == site.HolderId;
        // For outsiders both lists stay empty, so the counts below are 0 whatever the building
        // really contains. Without a leaving army, the filter removes nothing.
        MarchRow[] inside = isInside ? [.. armies.Inside(building).Where(march => march != leaving)] : [];
        MarchRow[] coming = isInside ? [.. armies.Coming(building)] : [];
        // Points and stock are sent as they were at lastUpdated, along with their rates, so the
        // receiver must extrapolate: 200 points at 5 per second, updated ten seconds ago, are 250
        // now.
        return new()
        {
            buildingId = building.Id,
            type = building.Building,
            level = building.Level,
            coordinates = [.. FootprintOf(building).Select(tile => tile.ToMessage())],
            state = site.State,
            constructionPoints = site.Points,
            constructionPointsPerSecond = site.PointsPerSecond,
            isConstructed = site.IsConstructed,
            currentTroopCapacity = BuildingArmies.SizeOf(inside),
            marchingTroopCapacity = BuildingArmies.SizeOf(coming),
            marchCountInside = inside.Length,
            guardianCount = inside.Concat(coming).Count(march => march.Guardian != 0),
            lastUpdated = site.UpdatedAt,
            stateChangeAt = site.ChangesAt,
            alliance = Alliance(site.AllianceId),
            invaderAlliance = Alliance(site.InvaderId),
            resourceInfo = HasStock(building) ? new() { amountRemaining = (long)site.Stock, amountChangePerSecond = (float)site.StockPerSecond } : null,
            possibleActions = [.. BuildingActions.For(building, side)],
        };
    }

    /// <summary>The building as everybody sees it on the map.</summary>
    public Resp.MapAllianceBuilding OnMap(MapThingRow known)
    {
        // Looked up again by id, so that the site is present and a building that is gone leads to
        // a refusal.
        var building = buildings.Get(known.Id);
        var site = building.Site!;
        return new()
        {
            id = building.Id,
            type = building.Building,
            level = building.Level,
            state = site.State,
            constructionPoints = site.Points,
            constructionPointsPerSecond = site.PointsPerSecond,
            isConstructed = site.IsConstructed,
            lastUpdated = site.UpdatedAt,
            stateChangeAt = site.ChangesAt,
            allianceInfo = Alliance(site.AllianceId),
            invaderAllianceInfo = Alliance(site.InvaderId),
            lowerLeftCoordinate = building.Footprint.LowerLeft.ToMessage(),
            upperRightCoordinate = building.Footprint.UpperRight.ToMessage(),
            resourceInfo = HasStock(building) ? new() { amountRemaining = (long)site.Stock, amountChangePerSecond = (float)site.StockPerSecond } : null,
            territories = building.Territory == 0 ? [] : [Territory(building)],
        };
    }

    /// <summary>
    /// Judged by the total that the level defines, not by what is left: a resource building that
    /// has been emptied still reports its stock, as 0.
    /// </summary>
    bool HasStock(MapThingRow building) => buildings.LevelOf(building).resourcesTotal > 0;

    /// <summary>
    /// An id that the book does not find gives null, which leaves the message's field unset.
    /// </summary>
    Shr.AllianceInfo? Alliance(int id) => alliances.Find(id) is { } alliance ? alliances.Info(alliance) : null;

    /// <summary>The building's tiles, column by column from the lower left.</summary>
    static IEnumerable<Tile> FootprintOf(MapThingRow building) => building.Footprint.Tiles().OrderBy(tile => tile.X).ThenBy(tile => tile.Y);

    /// <summary>Older buildings have lower ids and keep the tiles where territories overlap.</summary>
    static Resp.MapAllianceBuildingTerritory Territory(MapThingRow building) => new()
    {
        lowerLeftCoordinate = building.Reach.LowerLeft.ToMessage(),
        upperRightCoordinate = building.Reach.UpperRight.ToMessage(),
        order = building.Id,
    };
}
