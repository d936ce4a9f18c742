/*
 * Plays the peaceful side of a city: it hires a builder, constructs, shortens the construction,
 * researches and holds ceremonies, with Visit supplying state, rules and open missions. Build asks
 * StepTowards which building comes next on the way to a mission, so a mission can lead to work on
 * quite another building. Each method acts on the present state and gives up quietly if a builder,
 * resources or a free place in a tree is lacking.
 */
namespace Tarvenor.Server.Tests.MissionRoad;

/// <summary>Constructs buildings, researches and holds ceremonies as the open missions require.</summary>
sealed class CityWork(Visit city)
{
    /// <summary>
    /// The second builder is hired only once the city has SAVINGS ankhs.
    /// </summary>
    const int BUILDERS = 2, SAVINGS = 500;

    public async Task HireBuilder()
    {
        if (city.State.taskQueues.Count < BUILDERS && city.Amount(Shr.ResourceName.ResourceName_ANKHS) >= SAVINGS)
            await city.Order("items/consume", new Req.ItemConsume { buyRequest = new() { itemId = "ITEM_BUILDER_168" } });
    }

    /// <summary>One after the other, so that resources for the next task are not spent on a later one.</summary>
    public async Task Build()
    {
        foreach (var wish in city.Wishes(Resp.MissionType.BUILD))
        {
            // A wish whose next step is already under construction is passed over, but one that
            // lacks a builder or resources ends the whole round.
            if (StepTowards(Enum.Parse<Shr.BuildingType>($"BuildingType_{wish.target}")) is not { } next) continue;
            if (!HasBuilder(next.buildTime / 1000) || !city.CanPay(next.cost)) return;
            // A type that the city does not have yet gets a free slot. The build time is in
            // milliseconds, whereas HasBuilder counts in seconds.
            var order = new Req.Building { buildingType = next.buildingType, slotId = city.Highest(next.buildingType)?.slotId ?? FreeSlot(next.buildingType) };
            await city.Order(next.level == 1 ? "buildings/create" : "buildings/upgrade", order);
        }
    }

    /// <summary>Shortens tasks with items from the inventory.</summary>
    public async Task Hurry()
    {
        // Always takes the construction that ends last and looks again after each order, so the
        // loop depends on orders updating city.State. It ends when nothing is being built or no
        // item fits into the remaining time.
        while (city.State.building.Where(building => building.levelChange != null).MaxBy(building => building.levelChange!.doneAt) is { } longest
            && longest.levelChange!.doneAt - city.Now is var rest && SpeedUpFor(rest) is { } item)
        {
            // Rounds down so that no item runs past the end: with 1000 seconds left and items of
            // 300, three are used and 100 seconds remain for smaller ones. SpeedUpFor returns only
            // items that fit at least once.
            int amount = Math.Min(item.amount, (int)(rest / city.Item(item).effectMetadata!.parameterValue));
            var target = new Req.ItemTarget { id = $"{longest.slotId}", targetType = Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE };
            await city.Order("items/use", new Req.ItemUse { id = item.id, amount = amount, target = target });
        }
    }

    public async Task Research()
    {
        var trees = new[] { city.Rules.templeOfWarTree!, city.Rules.templeOfProtectionTree!, city.Rules.templeOfWealthTree! }
            .Select(tree => tree.entries.SelectMany(entry => entry.divinePowerList).ToDictionary(power => power.id)).ToArray();
        foreach (var wish in city.Wishes(Resp.MissionType.RESEARCH))
        {
            // Each mission must belong to exactly one tree, or Single throws. Only powers of that
            // tree are looked at afterwards, so each tree can have one research running.
            var powers = trees.Single(tree => tree.ContainsKey(wish.target));
            var known = city.State.activeDivinePowers.FindAll(power => powers.ContainsKey(power.id));
            int level = known.Find(power => power.id == wish.target)?.currentLevel ?? 0;
            // The list of levels starts at 0, so the current level is the index of the next one:
            // at level 3, levels[3] holds the cost of level 4.
            if (known.TrueForAll(power => power.levelChange == null) && city.CanPay(powers[wish.target].levels[level].cost))
                await city.Order("divinepower/upgrade", new Req.DivinePower { id = wish.target });
        }
    }

    /// <summary>Worship is only used for research.</summary>
    public async Task HoldCeremony()
    {
        if (city.Wishes(Resp.MissionType.RESEARCH).Length == 0) return;
        // Finished worship is collected before the check for a running ceremony, which would
        // otherwise return first.
        if (city.State.ceremony.Find(ceremony => ceremony.status == Resp.CeremonyStatus.CeremonyStatus_CLAIMABLE) is { } done)
            await city.Order("ceremony/request_worship", new Req.Ceremony { id = done.id });
        if (city.State.ceremony.Exists(ceremony => ceremony.status == Resp.CeremonyStatus.CeremonyStatus_RUNNING)) return;
        if (city.State.ceremony.Where(ceremony => ceremony.status == Resp.CeremonyStatus.CeremonyStatus_OPEN).MaxBy(ceremony => ceremony.amount) is { } best)
            await city.Order("ceremony/start", new Req.Ceremony { id = best.id });
    }

    /// <summary>Returns the next level of the building, or of another building that it requires. Null while that is under construction.</summary>
    Resp.BuildingData? StepTowards(Shr.BuildingType type)
    {
        var building = city.Highest(type);
        if (building?.levelChange != null) return null;
        var next = city.Level(type, (building?.level ?? 0) + 1)!;
        // The comparison is negated on purpose: with null, >= gives false, so a building that does
        // not exist counts as missing, which a plain < would overlook. If the palace needs a wall
        // of level 5 and the wall has level 3, the recursion returns wall level 4, or a step that
        // this requires in turn.
        var missing = next.requirement.Find(needed => !(city.Highest(needed.buildingType)?.level >= needed.level));
        return missing == null ? next : StepTowards(missing.buildingType);
    }

    /// <summary>
    /// A queue counts if it has no end, shown by 0, or lasts beyond the end of the work, and if no
    /// construction occupies it.
    /// </summary>
    bool HasBuilder(long seconds) => city.State.taskQueues.Exists(queue => (queue.activeUntil == 0 || queue.activeUntil > city.Now + seconds)
        && city.State.building.TrueForAll(building => building.levelChange == null || building.taskQueueId != queue.id));

    /// <summary>
    /// The end slot is not included: an area from 10 to 14 offers 10, 11, 12 and 13. First throws
    /// if all are taken.
    /// </summary>
    int FreeSlot(Shr.BuildingType type) => city.Rules.cityAreaBuildRule.Where(area => area.buildingType.Contains(type))
        .SelectMany(area => Enumerable.Range(area.startBuildingSlot, area.endBuildSlot - area.startBuildingSlot))
        .First(slot => city.State.building.TrueForAll(building => building.slotId != slot));

    /// <summary>
    /// Picks the strongest item that does not exceed the remaining time: of 300, 900 and 3600
    /// seconds, 900 is chosen for a rest of 1000. Returns null if each is too long.
    /// </summary>
    Resp.InventoryItem? SpeedUpFor(long seconds) => city.State.inventoryItem.Where(stack => city.Item(stack).effectMetadata is
        { effectType: Shr.EffectType.EffectType_SPEED_UP } effect && effect.parameterValue <= seconds)
        .MaxBy(stack => city.Item(stack).effectMetadata!.parameterValue);
}
