/*
 * Looks through the finished definitions and returns one sentence for each rule they break. Faults
 * joins the results of one method for each subject, and StaticDataBook refuses to start with the
 * data if there is any sentence, quoting the first. The methods only read the data, and several
 * compare chapters with each other, so they need the complete result of the builder. Some also
 * keep rules on which the server's own lookups depend.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.EffectType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>Checks what clients rely on without an error message: if one of these is missing, a feature is locked, free of charge or empty.</summary>
static class StaticDataCheck
{
    /// <summary>
    /// Each of these effects needs at least one buyable item.
    /// </summary>
    static readonly Shr.EffectType[] s_neededEffects =
    [
        EffectType_ADD_BUILDING_QUEUE, EffectType_CHANGE_NICKNAME, EffectType_CHANGE_AVATAR, EffectType_UNLIMITED_TELEPORT, EffectType_ALLIANCE_TELEPORT,
        EffectType_ADD_EXTRA_MARCH, EffectType_ADD_VIP_POINTS, EffectType_ACTIVATE_VIP_MODE, EffectType_ACTIVATE_SHIELD,
    ];

    /// <summary>
    /// The collection expression runs all checks before the caller sees the first fault. A new
    /// check takes effect only when it is added to this list.
    /// </summary>
    public static IEnumerable<string> Faults(Resp.StaticStartupData data) =>
        [
            .. Buildings(data), .. Troops(data), .. Items(data), .. Research(data), .. Missions(data),
            .. Guardians(data), .. Players(data), .. Contests(data), .. Alliances(data), .. Tutorial(data),
        ];

    static IEnumerable<string> Buildings(Resp.StaticStartupData data)
    {
        foreach (var type in Enum.GetValues<Shr.BuildingType>().Where(t => t != 0))
        {
            // SequenceEqual also compares the order, so a type's levels must be listed ascending
            // from 1, without repeats. Entries of other types may stand between them.
            if (!data.buildingData.Where(b => b.buildingType == type).Select(b => b.level).SequenceEqual(Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL)))
                yield return $"{type} has gaps in its levels";
            // StaticDataBook.Rule takes the rule at the palace level minus 1, so the list needs
            // one rule for each level. A second complete list for the same type is a fault too.
            if (data.buildRules.Count(r => r.buildingType == type && r.buildRule.Count == BuildingTable.HIGHEST_LEVEL) != 1)
                yield return $"{type} has no rule for each palace level";
            if (data.cityAreaBuildRule.All(a => !a.buildingType.Contains(type))) yield return $"{type} has no place to stand";
        }
        if (data.cityAreaBuildRule.Any(a => a.startBuildingSlot < 1)) yield return "slot 0 reads as no building";
        // Level 1 is exempt because no lower level could provide storage. For the others, the
        // limit for each resource is 6000 plus the storerooms of all buildings one level below: if
        // two of them hold 5000 gold each at level 4, a level 5 may cost up to 16000 gold.
        foreach (var level in data.buildingData.Where(b => b.level > 1 && !IsStored(data, b)))
            yield return $"{level.buildingType} {level.level} costs more than fits into the stores";
    }

    /// <summary>The city's storage buildings may still be one level lower when this level is built.</summary>
    static bool IsStored(Resp.StaticStartupData data, Resp.BuildingData building) => building.cost.All(c =>
        c.amount <= 6000
            + data.buildingData.Where(b => b.level == building.level - 1).SelectMany(b => b.storeroom)
                .Where(s => s.resourceName == c.resourceName).Sum(s => s.size));

    static IEnumerable<string> Troops(Resp.StaticStartupData data)
    {
        // Compares position by position, so the list must already be sorted by id. The enum's
        // length is reduced by one for the member that is no troop. StaticDataBook.Troop finds a
        // troop by this position.
        if (!data.troopData.Select(t => (int)t.id).SequenceEqual(Enumerable.Range(1, Enum.GetValues<Shr.TroopId>().Length - 1)))
            yield return "the numbers of the troops have gaps";
        foreach (var troop in data.troopData)
        {
            // Immortal troops have an empty cost list on purpose, which is what keeps them from
            // being trained.
            bool isTrained = troop.troopType != Shr.TroopType.TroopType_IMMORTAL;
            if (isTrained && !troop.cost.Any(c => c.resourceName != ResourceName_ANKHS && c.amount > 0)) yield return $"{troop.id} costs nothing";
            // Healing takes a third of the training amount in whole numbers, so an amount of 2
            // would give 0 food and be reported here.
            if (!troop.healingCost.Any(c => c.resourceName == ResourceName_FOOD && c.amount > 0)) yield return $"{troop.id} is healed without food";
            if (troop.loot <= 0) yield return $"{troop.id} carries nothing";
        }
    }

    static IEnumerable<string> Items(Resp.StaticStartupData data)
    {
        var items = data.itemData.ToDictionary(i => i.itemId);
        foreach (var effect in s_neededEffects.Where(e => !data.itemData.Any(i => i.effectMetadata!.effectType == e && i.buyable)))
            yield return $"no item with {effect} is for sale";
        // Exactly one is required: none and two are both faults.
        if (data.itemData.Count(i => i.effectMetadata!.effectType == EffectType_FREE_SPEED_UP && i.cost!.amount == 0) != 1)
            yield return "there must be one free speed-up";
        foreach (var resource in new[] { ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD,
            ResourceName_ENERGY, ResourceName_STAMINA, ResourceName_WORSHIP })
            if (data.itemData.Count(i => i.buyable && i.effectMetadata!.effectType == EffectType_ADD_RESOURCE
                && i.effectMetadata.parameterType == resource.ToString()) < 4) yield return $"{resource} is not sold in four sizes";
        foreach (string reward in Rewards(data).Where(r => r.category == "ITEM").Select(r => r.type).Distinct().Where(t => !items.ContainsKey(t)))
            yield return $"{reward} is given away but is no item";
        // Rewards name a resource without the enum's prefix: "GOLD" is looked up as
        // "ResourceName_GOLD". Categories other than ITEM and RESOURCE are not looked up.
        foreach (string reward in Rewards(data).Where(r => r.category == "RESOURCE").Select(r => r.type).Distinct()
            .Where(t => !Enum.IsDefined(typeof(Shr.ResourceName), $"ResourceName_{t}")))
            yield return $"{reward} is given away but is no resource";
        // These prices come from ResourceChapter, so a new crafting material changes the count
        // expected here.
        if (data.resourceDefinitions.Count(r => r.purchaseCost?.amount > 0) != 9) yield return "the nine crafting materials need a price";
    }

    /// <summary>
    /// Gathers the rewards from the places that hand them out. Names in a list that is not added
    /// here go unchecked.
    /// </summary>
    static IEnumerable<Resp.Reward> Rewards(Resp.StaticStartupData data) =>
    [
        .. data.buildingData.SelectMany(b => b.reward), .. data.itemData.SelectMany(i => i.rewards), .. data.missions.SelectMany(m => m.rewards),
        .. data.dailyLoginRewards.SelectMany(d => d.bracketReward), .. data.allianceJoinRewards,
        .. data.dailyPlayerActivityMilestones.SelectMany(m => m.milestoneRewards).SelectMany(r => r.rewards),
        .. data.events.SelectMany(e => e.milestones).SelectMany(m => m.rewards),
        .. data.scheduledEventStages.SelectMany(s => s.leagues).SelectMany(l => l.milestones).SelectMany(m => m.rewards),
        .. data.monsterAttackLootByMonster.SelectMany(m => m.lootTable).SelectMany(l => l.loot),
        .. data.allianceDivinePowerDonationRewards.SelectMany(d => d.playerRewards),
    ];

    static IEnumerable<string> Research(Resp.StaticStartupData data)
    {
        Resp.TempleTreeInfo[] trees =
        [
            data.templeOfWarTree!, data.templeOfProtectionTree!, data.templeOfWealthTree!, data.allianceResearchTree!, data.allianceBuildingResearchTree!,
        ];
        // Pairs each power with the level of its row, since the power itself does not hold that
        // level.
        var powers = trees.SelectMany(t => t.entries.SelectMany(e => e.divinePowerList.Select(p => (e.templeLevel, Power: p)))).ToList();
        foreach (string id in powers.GroupBy(p => p.Power.id).Where(g => g.Count() > 1).Select(g => g.Key)) yield return $"{id} stands in two places";
        // A repeated id was reported just above. DistinctBy keeps its first place, because
        // ToDictionary would otherwise throw and the readable message would be lost.
        var levelOf = powers.DistinctBy(p => p.Power.id).ToDictionary(p => p.Power.id, p => p.templeLevel);
        foreach (var (templeLevel, power) in powers)
        {
            if (templeLevel > BuildingTable.HIGHEST_LEVEL) yield return $"{power.id} needs a level that no temple reaches";
            // Requirements have a lower or the same level and do not depend on this power, so there are no cycles.
            foreach (var need in power.levels.SelectMany(l => l.requirement))
                if (!levelOf.TryGetValue(need.id, out int below) || below > templeLevel) yield return $"{power.id} needs {need.id}, which comes later or never";
        }
        foreach (var target in new[] { Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT, Shr.ModifierTarget.ModifierTarget_MARCH_PRESET })
            if (powers.All(p => p.Power.appliesTo != target)) yield return $"no research gives {target}";
        var unlocked = powers.Select(p => p.Power.targetId).ToHashSet();
        // Compares the id without its prefix with the targets of all powers, so "TroopId_X" needs
        // a power with the target "X". Tier 1 needs no research, and immortal troops are not
        // trained.
        foreach (var troop in data.troopData.Where(t => t.tier > 1 && t.troopType != Shr.TroopType.TroopType_IMMORTAL
            && !unlocked.Contains(t.id.ToString()["TroopId_".Length..]))) yield return $"nothing unlocks {troop.id}";
    }

    static IEnumerable<string> Missions(Resp.StaticStartupData data)
    {
        if (data.missions.DistinctBy(m => m.id).Count() != data.missions.Count) yield return "two missions have one id";
        if (!data.missions.Any(m => m.recommended)) yield return "no mission is recommended";
        // The underscore belongs to the comparison: for level 3 the id must end with "_3", so an
        // id ending in "_13" does not pass.
        foreach (var mission in data.missions.Where(m => !m.id.EndsWith($"_{m.level}", StringComparison.Ordinal)))
            yield return $"{mission.id} does not end with its level";
    }

    static IEnumerable<string> Guardians(Resp.StaticStartupData data)
    {
        if (data.guardian.All(g => g.notHuntable)) yield return "no guardian can be hunted";
        foreach (var guardian in data.guardian)
        {
            // Two rules at once: the material is named after the guardian, and a resource of that
            // name exists.
            if (guardian.materialId != $"MONSTERMATERIAL_{guardian.guardianId}"
                || !Enum.IsDefined(typeof(Shr.ResourceName), $"ResourceName_{guardian.materialId}")) yield return $"{guardian.guardianId} has no material";
            // True sorts before false in descending order, so the flags equal their sorted copy
            // only if all city boosts stand in front.
            if (!guardian.skills.Select(s => s.isCityBoost).SequenceEqual(guardian.skills.Select(s => s.isCityBoost).OrderDescending()))
                yield return $"{guardian.guardianId}: boosts of the city come first";
            // A city boost has one value for each evolution, any other skill one for each entry of
            // the guardian's stats.
            if (guardian.skills.Any(s => s.values.Count != (s.isCityBoost ? guardian.costsPerEvolution.Count : guardian.stats.Count)))
                yield return $"{guardian.guardianId}: a skill lacks values";
            if (data.monsterAttackLootByMonster.All(l => l.monsterType != guardian.guardianId)) yield return $"{guardian.guardianId} leaves nothing behind";
        }
        if (data.guardianGearDefinitions.Count != 72 || data.guardianGearDefinitions.Any(g => g.gearModifierRanges.Count == 0))
            yield return "gear is missing, or has no effect";
    }

    static IEnumerable<string> Players(Resp.StaticStartupData data)
    {
        // Counts distinct targets, so a repeated one cannot stand in for a missing one.
        if (data.modifierData.Select(m => m.target).Distinct().Count() != Enum.GetValues<Shr.ModifierTarget>().Length - 1)
            yield return "each target of modifiers needs its layer, once";
        if (!data.vipLevelData.Select(v => v.level).SequenceEqual(data.vipBonusDataList.Select(v => v.level)))
            yield return "VIP levels and their bonuses do not match";
        if (data.dailyLoginRewards.Count != 7 || data.dailyLoginRewards.Any(d => d.bracketReward.Count != Brackets.COUNT))
            yield return "a day of the log-in rewards lacks a bracket";
        if (data.dailyPlayerActivityTypes.Count != 19) yield return "there are 19 daily activities";
        if (data.playerTitles.Count(t => t.isRuler) != 1) yield return "there is one ruler";
        // StaticDataBook serializes the whole object for clients, so whatever is set in this field
        // would reach them.
        if (data.localizationService != null) yield return "nobody may learn credentials";
        // One queue limit with a maximum of at least 2 is enough.
        if (data.taskQueueLimits.All(q => q.maximum < 2)) yield return "a second building queue could not be bought";
    }

    static IEnumerable<string> Contests(Resp.StaticStartupData data)
    {
        var known = data.events.Select(e => e.id).ToHashSet();
        var brackets = data.eventSchedule!.bracketSchedules;
        // Brackets count from 1 and point into the list of timetables: with 4 timetables, 1 to 4
        // are valid.
        if (data.eventBracketDefinitions.Any(b => b.bracket < 1 || b.bracket > brackets.Count)) yield return "a palace level has no timetable";
        foreach (var day in brackets.SelectMany(b => b.daySchedule))
        {
            if (day.events.Any(e => !known.Contains(e.eventId))) yield return $"an unknown event on {day.dayOfWeek}";
            // An event may occur several times on a day if its type, schedule type or start hour
            // differs.
            if (day.events.DistinctBy(e => (e.eventId, e.type, e.scheduleType, e.startHour)).Count() != day.events.Count)
                yield return $"an event twice on {day.dayOfWeek}";
        }
        if (data.mapSectors.Count != 25 || data.mapSectors.Any(s => s.monsterTypes.Count == 0)) yield return "the map has 25 sectors with beasts in each";
    }

    static IEnumerable<string> Alliances(Resp.StaticStartupData data)
    {
        if (data.allianceBuildings.Count != 4) yield return "alliances have four types of buildings";
        if (data.allianceBuildingLevels.Any(l => l.resourceName != 0 && l.territorySize != 0)) yield return "a building for resources holds no land";
        foreach (string id in data.allianceShop!.unlimitedItemIds.Concat(data.allianceShop.supplierItemIds))
            if (data.itemData.First(i => i.itemId == id).storeCost.Select(c => c.storeType).Distinct().Count() < 3)
                yield return $"{id} lacks a price in a store";
        // Alliances gain levels only by donations, which end when no further power can be researched.
        var rows = data.allianceResearchTree!.entries.Concat(data.allianceBuildingResearchTree!.entries).ToList();
        // Sums what all powers in lower rows can yield, from both alliance trees. For the lowest
        // row that sum is 0, so its level must not ask for any experience.
        foreach (int level in rows.Select(r => r.templeLevel).Distinct())
            if (rows.Where(r => r.templeLevel < level).SelectMany(r => r.divinePowerList).Sum(p => Experience(data, p))
                < data.allianceLevelData.First(l => l.level == level).experienceForLevel) yield return $"no alliance reaches level {level}, which powers need";
    }

    /// <summary>The experience from all donations for the power.</summary>
    static long Experience(Resp.StaticStartupData data, Resp.DivinePower power) => data.allianceDivinePowerDonationRewards
        .Where(r => r.divinePowerId == power.id)
        .Sum(r =>
        {
            // Cost divided by donation is the number of donations that fill the level: 10000 gold
            // at 500 each makes 20, and with 30 experience each that gives 600. Multiplying first
            // loses less to whole-number division, and the cast to long keeps the product from
            // overflowing an int.
            var next = power.levels[r.divinePowerLevel - 1];
            return (long)r.allianceExperience * next.cost[0].amount / next.donationCosts[0].amount;
        });

    static IEnumerable<string> Tutorial(Resp.StaticStartupData data)
    {
        var blocks = data.tutorialData!.blocks;
        // Step ids must be unique across all blocks, not just within one.
        if (blocks.SelectMany(b => b.steps).GroupBy(s => s.id).FirstOrDefault(g => g.Count() > 1) is { } twin) yield return $"two steps are called {twin.Key}";
        // The list order must match the numbers 1, 2, 3 and so on. TutorialChapter numbers a block
        // by the count of blocks before it plus one.
        if (!blocks.Select(b => b.order).SequenceEqual(Enumerable.Range(1, blocks.Count))) yield return "the order of the tutorial has gaps";
        if (blocks[^1].tutorialType != Resp.TutorialType.TutorialType_IN_GAME) yield return "nothing tells that the onboarding is over";
        // Compares the actions by name only, so two with the same name but different arguments
        // count as a repeat.
        foreach (var step in blocks.SelectMany(b => b.steps).Where(s => s.systemActions.DistinctBy(a => a.action).Count() != s.systemActions.Count))
            yield return $"{step.id} has one action twice";
    }
}
