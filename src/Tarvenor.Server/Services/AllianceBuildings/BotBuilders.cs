using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>The bots' alliances that begin with a citadel and a building for resources. They also begin with the research for these,
/// which worlds of earlier versions lack.</summary>
sealed class BotBuilders(World world, BotPopulation bots, AllianceBook alliances, AlliancePowerBook powers, StaticDataBook definitions) : IWorldFollowUp
{
    /// <summary>By alliance: the type of its resource building.</summary>
    static readonly Dictionary<int, Shr.AllianceBuildingType> s_builders = new()
    {
        [3] = AllianceBuildingType_FOOD_MILL,
        [6] = AllianceBuildingType_CLAY_PIT,
        [12] = AllianceBuildingType_GOLD_MINE,
        [13] = AllianceBuildingType_CLAY_PIT,
        [19] = AllianceBuildingType_GOLD_MINE,
    };

    /// <summary>The level depends on where the alliance lives. Empty for alliances that begin without buildings.</summary>
    public IEnumerable<Resp.AllianceBuildingLevelData> FirstBuildingsOf(int alliance) =>
        s_builders.TryGetValue(alliance, out var resourceBuilding)
            ? new[] { AllianceBuildingType_CITADEL, resourceBuilding }.Select(type => definitions.Data.allianceBuildingLevels
                .Last(data => data.buildingType == type && data.level <= bots.FoundersOf(alliance).First().Sector.Level))
            : [];

    public void Follow(PushQueue push)
    {
        if (world.Meta.HaveBuildersResearched || world.Meta.LastAlliance == 0) return;
        foreach (var alliance in s_builders.Keys.Select(id => alliances.Find(id)).OfType<AllianceRow>())
            foreach (var building in FirstBuildingsOf(alliance.Id))
                foreach (var stage in powers.StagesOf(building.buildingType).Take(building.level)) Learn(alliance, stage);
        world.Table<MetaRow>().Edit(0)!.HaveBuildersResearched = true;
    }

    /// <summary>Includes what the power requires. Running research is left to end by itself.</summary>
    void Learn(AllianceRow alliance, AlliancePower power)
    {
        if (powers.Get(alliance.Id, power.Id) is not { Level: 0, DoneAt: 0 }) return;
        foreach (var needed in power.LevelAfter(0)!.requirement) Learn(alliance, powers.Find(needed.id)!);
        var row = powers.Edit(alliance.Id, power.Id);
        (row.Level, row.Donated) = (1, 0);
        long experience = definitions.Data.allianceLevelData.Last(level => level.level <= power.AllianceLevel).experienceForLevel;
        if (alliance.Experience < experience) alliances.Edit(alliance).Experience = experience;
    }
}
