/*
 * Works out which modifiers a player gets from the buildings of the player's alliance. Grants goes
 * through the buildings that give bonuses and yields the global modifiers of their level to each
 * member. The territory modifiers follow only if IsAtHome finds the player's city on the
 * alliance's land around that building.
 */
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Modifiers;
using static Tarvenor.Proto.Shared.ModifierSource;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>The bonuses of buildings for all members of their alliance, and for cities in its territory.</summary>
sealed class BuildingBonuses(World world, AllianceBuildingBook buildings, BuildingPlaces places, AllianceBook alliances) : IModifierSource
{
    public IEnumerable<IModifierSource.Grant> Grants(long player)
    {
        if (alliances.MemberOf(player) is not { } member) yield break;
        // This compares the owner and not the holder, so invaders gain nothing from a building
        // they occupy.
        foreach (var building in buildings.All.Where(building => building.Site!.AllianceId == member.AllianceId && building.Site.GivesBonuses))
        {
            var level = buildings.LevelOf(building);
            foreach (var bonus in level.globalModifiers) yield return Grant(ModifierSource_ALLIANCE, bonus);
            if (level.territoryModifiers.Count == 0 || !IsAtHome(player, building, member.AllianceId)) continue;
            foreach (var bonus in level.territoryModifiers) yield return Grant(ModifierSource_TERRITORY, bonus);

            IModifierSource.Grant Grant(Shr.ModifierSource source, Resp.AllianceBuildingLevelModifierData bonus) =>
                new(source, bonus.target, building.Building.ToString(), bonus.values!.factor, bonus.values.summand);
        }
    }

    /// <summary>
    /// Being in reach is not enough: the tile's landlord must be this alliance too. A city that is
    /// not placed on the map never counts.
    /// </summary>
    bool IsAtHome(long player, Maps.MapThingRow citadel, int alliance) =>
        world.Table<CityRow>().Get(player) is { IsPlaced: true } city && citadel.Reach.Contains(city.Tile) && places.LandlordOf(city.Tile) == alliance;
}
