/*
 * Plays the military side of a city: it trains, heals, summons, hunts and gathers, with Visit
 * supplying the state, the rules and the open missions and passing on the orders. Each public
 * method decides from the present state and does nothing if the work is under way, not needed or
 * not affordable, so it can be called again on a later visit. Hunt and Gather share the limit on
 * marches and both take their army from Muster.
 */
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Server.Tests.MissionRoad;

/// <summary>Trains troops, hunts as the open missions require, and gathers missing resources.</summary>
sealed class ArmyWork(Visit city)
{
    /// <summary>
    /// MARCHES limits the armies that are out at once and also sets how many full armies Train aims
    /// for. ATTEMPTS is the number of attacks that Hunt is ready to spend on one beast.
    /// </summary>
    const int MARCHES = 2, ATTEMPTS = 3;

    /// <summary>Trains the troops of open missions first, then troops of the highest tier until there are enough for all marches.</summary>
    public async Task Train()
    {
        var wishes = city.Wishes(Resp.MissionType.TRAIN).Select(wish => (Troop: Find(wish.target), Amount: wish.amount));
        // The last wish fills up the army: with room for 1000 per march and 1400 soldiers it asks
        // for 2 * 1000 - 1400 = 600. With more than enough soldiers the amount is negative, and
        // the check for trained > 0 drops it.
        foreach (var (troop, amount) in wishes.Append((BestSpears(), MARCHES * LargestArmy - Soldiers)).ToArray())
        {
            bool isFortification = IsFortification(troop.id);
            // Fortifications and soldiers are trained side by side, but only one order of each
            // kind at a time.
            if (city.State.cityTroops.Exists(other => other.produce != null && IsFortification(other.troopId) == isFortification)) continue;
            int trained = Math.Min(amount, isFortification ? RoomForFortifications : TrainingCapacity);
            if (trained > 0 && city.CanPay(troop.cost, trained)) await city.Order("troops/produce", new Req.Troop { troopId = troop.id, amount = trained });
        }
    }

    public async Task Heal()
    {
        if (city.State.cityTroops.Exists(troop => troop.heal != null)) return;
        // Takes the first kind of troop whose wounded can all be paid for, and heals them in one
        // order. A kind that is too expensive does not block the ones after it.
        var wounded = city.State.cityTroops.Find(troop =>
            troop.inHospitalAmount > 0 && city.CanPay(Data(troop.troopId).healingCost, troop.inHospitalAmount));
        if (wounded == null) return;
        await city.Order("troops/heal", new Req.Heal { troops = [new() { troopId = wounded.troopId, amount = wounded.inHospitalAmount }] });
    }

    public async Task Summon()
    {
        foreach (var kind in city.Rules.guardian.Where(kind => city.State.guardian.TrueForAll(own => own.guardianId != kind.guardianId)).ToArray())
            if (city.Amount(Enum.Parse<Shr.ResourceName>($"ResourceName_{kind.materialId}")) >= kind.costsPerEvolution[0])
                await city.Order("guardians/summon", new Req.SummonGuardian { guardianId = kind.guardianId });
    }

    /// <summary>Hunts the beasts of open missions. If there are none nearby, hunts the strongest one, because that unlocks stronger ones.</summary>
    public async Task Hunt()
    {
        // Needs at most one wish per beast, since ToDictionary throws on a duplicate key.
        var wishes = city.Wishes(Resp.MissionType.HUNT).ToDictionary(wish => wish.target, wish => wish.level);
        if (wishes.Count == 0 || city.State.ownMarches.Count >= MARCHES) return;
        var near = await city.Targets(PlaceableType_MONSTER);
        var target = near.FirstOrDefault(beast => wishes.TryGetValue(beast.typeId, out int level) && beast.level >= level)
            ?? near.MaxBy(beast => beast.level)!;
        var army = Muster();
        long power = army.troops.Sum(troop => (long)troop.amount * Data(troop.troopId).power);
        // A beast that survives stays wounded.
        if (ATTEMPTS * power >= city.Rules.monsterAttackNeededPower[target.level - 1].power && city.CanPay(city.Rules.monsterAttackCost[target.level - 1].cost))
            await Send(Shr.TargetType.TargetType_MONSTER, (await city.LookAt(target)).monsters.Single().id, army);
    }

    public async Task Gather()
    {
        string[] missing = [.. new[] { "FOOD", "BRICK", "GOLD" }.Where(name => !city.HasPlentyOf(Enum.Parse<Shr.ResourceName>($"ResourceName_{name}")))];
        // The cheap checks come first, so no army is put together if nothing is missing or all
        // marches are out. An army without troops is not sent.
        if (missing.Length == 0 || city.State.ownMarches.Count >= MARCHES || Muster() is not { troops.Count: > 0 } army) return;
        if ((await city.Targets(PlaceableType_FARMINGGROUND)).FirstOrDefault(ground => missing.Contains(ground.typeId) && ground.playerId == 0) is { } target)
            await Send(Shr.TargetType.TargetType_FARMINGGROUND, (await city.LookAt(target)).farmingGrounds.Single().id, army);
    }

    Task Send(Shr.TargetType type, long target, Shr.Army army) =>
        city.Order("march/send", new Req.March { targetType = type, targetObjectId = target, army = army });

    /// <summary>Returns an army with the strongest troops and the strongest guardian.</summary>
    Shr.Army Muster()
    {
        // Fills the room from the strongest troops down: with room for 1000, 700 of the best and
        // 500 of the next give 700 and 300, and weaker ones stay at home. Only a guardian who is
        // not on a march can lead, and without one the army goes alone.
        var army = new Shr.Army();
        int room = LargestArmy;
        foreach (var troop in city.State.cityTroops.Where(troop => !IsFortification(troop.troopId)).OrderByDescending(troop => Data(troop.troopId).power))
        {
            int amount = Math.Min(room, troop.amount);
            if (amount > 0) army.troops.Add(new() { troopId = troop.troopId, amount = amount });
            room -= amount;
        }
        var leader = city.State.guardian.Where(guardian => guardian.marchId == 0).MaxBy(guardian => guardian.level);
        if (leader != null) army.guardians.Add(new() { id = leader.id });
        return army;
    }

    int LargestArmy => city.Rules.marchArmySize + (int)city.State.modifiers
        .Where(modifier => modifier.appliesTo == Shr.ModifierTarget.ModifierTarget_MARCH_SIZE).Sum(modifier => modifier.value!.summand);
    /// <summary>
    /// Includes the wounded, those being healed and the troops on marches. Otherwise Train would
    /// order replacements whenever an army is out.
    /// </summary>
    int Soldiers => city.State.cityTroops.Concat(city.State.ownMarches.SelectMany(march => march.army!.troops))
        .Where(troop => !IsFortification(troop.troopId)).Sum(troop => troop.amount + troop.inHospitalAmount + troop.healingAmount);
    int TrainingCapacity => city.State.building.Where(building => building.buildingType == Shr.BuildingType.BuildingType_BARRACKS)
        .Sum(building => city.Level(building.buildingType, building.level)?.capacity!.capacity ?? 0);

    /// <summary>
    /// One order is limited by the capacity of the stronghold and by the places still free:
    /// capacity 200, 1000 supported and 900 standing leave 100. A stronghold must exist, so Train
    /// reads this only for fortifications.
    /// </summary>
    int RoomForFortifications
    {
        get
        {
            var stronghold = city.Highest(Shr.BuildingType.BuildingType_STRONGHOLD)!;
            var level = city.Level(stronghold.buildingType, stronghold.level)!;
            int standing = city.State.cityTroops.Where(troop => IsFortification(troop.troopId)).Sum(troop => troop.amount);
            return Math.Min(level.capacity!.capacity, level.supported!.amount - standing);
        }
    }

    /// <summary>
    /// Tries tiers 4, 3 and 2 in that order and takes the first whose divine power has been
    /// researched. Tier 1 needs none, so there is always a result.
    /// </summary>
    Resp.TroopData BestSpears() => Enumerable.Range(2, 3).Reverse().Select(tier => $"TROOP_T{tier}_DAMAGER")
        .Where(name => city.State.activeDivinePowers.Exists(power => power.id == $"DP_{name}" && power.currentLevel > 0))
        .Append("TROOP_T1_DAMAGER").Select(Find).First();

    Resp.TroopData Find(string name) => Data(Enum.Parse<Shr.TroopId>($"TroopId_{name}"));
    /// <summary>
    /// Relies on the troop data being listed in the order of the ids, which start at 1.
    /// </summary>
    Resp.TroopData Data(Shr.TroopId id) => city.Rules.troopData[(int)id - 1];
    bool IsFortification(Shr.TroopId id) => Data(id).troopType == Shr.TroopType.TroopType_FORTIFICATION;
}
