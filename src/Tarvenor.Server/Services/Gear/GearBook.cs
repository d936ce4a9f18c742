using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.GuardianGearState;

namespace Tarvenor.Server.Services.Gear;

/// <summary>The crafting plans, the gear that players own, and the power and modifiers that worn gear gives.</summary>
sealed class GearBook(World world, GuardianBook guardians, StaticDataBook definitions) : IPlayerPart, IPowerSource, IModifierSource
{
    readonly Lazy<Dictionary<string, Resp.GuardianGearDefinition>> _plans =
        new(() => definitions.Data.guardianGearDefinitions.ToDictionary(plan => plan.gearId));

    /// <summary>Refuses an unknown id.</summary>
    public Resp.GuardianGearDefinition Plan(string id) => _plans.Value.GetValueOrDefault(id) ?? throw Refusal.UnknownId();

    /// <summary>Refuses an unknown id and the id of another player's piece.</summary>
    public GearRow Own(long player, long id) => world.Table<GearRow>().Get(player, id) ?? throw Refusal.UnknownId();

    public IEnumerable<GearRow> Worn(long player) => Known(player).Where(piece => piece.IsWorn);
    public IEnumerable<GearRow> WornBy(long player, long guardian) => Worn(player).Where(piece => piece.Guardian == guardian);
    public IEnumerable<GearRow> Inventory(long player) => Known(player).Where(piece => !piece.IsWorn);

    public void RequireRoom(long player, int pieces = 1)
    {
        if (Inventory(player).Count() + pieces > definitions.Data.guardianGearInventoryCap) throw GearRefusal.InventoryFull();
    }

    public int LevelToWear(Resp.GuardianGearDefinition plan) => GearWork.LevelToWear(
        definitions.Data.guardianGearSlotUnlockLevels.Find(unlock => unlock.slot == plan.gearSlot)?.level ?? 0, plan.requiredGuardianLevelToEquip);

    /// <summary>Puts a new, unbound piece into the inventory. Each bonus is rolled within the plan's range, in steps of 0.1 %.</summary>
    public GearRow Make(long player, Resp.GuardianGearDefinition plan)
    {
        var dice = world.Dice();
        var piece = new GearRow { Id = world.NextId(), Plan = plan.gearId };
        foreach (var range in plan.gearModifierRanges)
            piece.Bonuses[range.modifierTarget] = (float)Math.Round(double.Lerp(range.minRange, range.maxRange, dice.NextDouble()), 3);
        return world.Table<GearRow>().Add(player, piece.Id, piece);
    }

    /// <summary>Equips the piece, and binds it to the guardian if it is unbound.</summary>
    public void PutOn(GearRow piece, long guardian)
    {
        world.Table<GearRow>().Edit(piece).IsWorn = true;
        piece.Guardian = guardian;
    }

    /// <summary>The piece stays bound to the guardian.</summary>
    public void TakeOff(GearRow piece) => world.Table<GearRow>().Edit(piece).IsWorn = false;

    public void Remove(GearRow piece) => world.Table<GearRow>().Remove(piece);

    public long Power(long player) => Worn(player).Sum(piece => Plan(piece.Plan).equipPower);

    /// <summary>Returns the power of a guardian with his gear.</summary>
    /// <param name="worn">The ids of the plans of what he wears.</param>
    public long PowerOf(Resp.GuardianData kind, int level, int evolution, IEnumerable<string> worn) =>
        GuardianRules.Power(kind, level, evolution) + worn.Sum(plan => (long)Plan(plan).equipPower);

    public IEnumerable<IModifierSource.Grant> Grants(long player)
    {
        if (guardians.GuardingCity(player) is not { } guardian) yield break;
        foreach (var piece in WornBy(player, guardian.Id))
            foreach (var (target, factor) in piece.Bonuses)
                yield return new(Shr.ModifierSource.ModifierSource_CITY_GUARDIAN, target, $"gear/{piece.Id}", factor);
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.equippedGuardianGear = List(Worn(player));

    public static Resp.GuardianGearList List(IEnumerable<GearRow> pieces)
    {
        var gear = pieces.Select(Message).ToList();
        return new() { gear = gear, isEmpty = gear.Count == 0 };
    }

    public static Resp.GuardianGear Message(GearRow piece) => new()
    {
        uniqueId = piece.Id,
        gearId = piece.Plan,
        guardianId = piece.Guardian,
        state = piece.IsWorn ? GuardianGearState_EQUIPPED : GuardianGearState_NOT_EQUIPPED,
        modifiers = [.. piece.Bonuses.Select(bonus => new Resp.GuardianGearModifierData { target = bonus.Key, values = new() { factor = bonus.Value } })],
    };

    /// <summary>Skips pieces whose definition no longer exists.</summary>
    IEnumerable<GearRow> Known(long player) => world.Table<GearRow>().Of(player).Where(piece => _plans.Value.ContainsKey(piece.Plan));
}
