/*
 * Checks the whole life of guardian gear: crafting, claiming, binding, wearing and salvaging.
 * InitializeAsync sets the palace high enough for the forge and gives materials for two trinkets.
 * The helpers then either craft through the player's own requests or let the developer commands
 * hand out a finished piece or a guardian and return its id. Refused, from the base class, also
 * verifies that a refusal leaves the player's state as it was.
 */
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using static Tarvenor.Proto.Request.ItemTargetType;
using static Tarvenor.Proto.Response.GuardianGearState;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Tests.Services;

public sealed class GearTests : CityTest
{
    const string TRINKET = "GEAR_TRINKET_COMMON_T1", CROCODILE = "MONSTER_ASSASSIN_CROCODILE";
    /// <summary>
    /// The hide is named after the guardian, because binding is paid in the material of its own
    /// kind.
    /// </summary>
    const string ORE = "CRAFTING_MATERIAL_ORE_COMMON", HIDE = $"MONSTERMATERIAL_{CROCODILE}";
    /// <summary>
    /// The number of pieces the inventory holds before claiming and crafting are refused.
    /// </summary>
    const int CAP = 60;

    long _player;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        // The base class has entered the game by now, so the state holds the player's id, which
        // the developer commands need.
        _player = (await State()).playerInfo!.id;
        await SetLevel(BuildingType_PALACE, 8);
        // A trinket costs 5 ore, so this gives 10.
        await Server.Developer.Run(_player, "gear/add_materials", ("plan", TRINKET), ("amount", 2));
    }

    [Fact]
    public async Task Crafting_costs_takes_its_time_and_yields_one_piece_also_across_a_restart()
    {
        var task = await Craft();
        Assert.Equal(START + 1800, task.craftingFinishedAt);
        // One of the two sets is spent at once, when the task begins.
        Assert.Equal(5, Amount(await State(), ORE));
        var claim = new Req.ClaimByLongId { id = task.uniqueId };
        await Refused(TOO_EARLY, "guardians/gear/claim", claim);
        // There is still ore for a second trinket, so only the busy queue can be the reason.
        await Refused(NO_FREE_QUEUE, "guardians/gear/craft", new Req.ItemToCraft { itemId = TRINKET });

        // An hour is more than the 1800 seconds of the task, so it ends while the server is down.
        await Restart(hoursLater: 1);
        await Player.Enter();
        var piece = (await Player.Ask<Resp.ClaimedGuardianGear>("guardians/gear/claim", claim)).claimedGear!;
        Assert.Equal((TRINKET, 0, GuardianGearState_NOT_EQUIPPED), (piece.gearId, piece.guardianId, piece.state));
        // The factor is rolled within a range, here from 1 to 2 percent.
        Assert.InRange(piece.modifiers.Single().values!.factor, 0.01f, 0.02f);
        Assert.True((await State()).guardianGearCraftingProgress!.isEmpty);
        // The task is gone after the first claim, so a repeated request cannot yield a second
        // piece.
        await Refused(UNKNOWN_ID, "guardians/gear/claim", claim);

        await Restart();
        await Player.Enter();
        // Comparing the bytes proves that the rolled factor was saved and not rolled again.
        Assert.Equal(piece.ToBytes(), (await Inventory()).Single().ToBytes());
    }

    [Fact]
    public async Task Speed_ups_shorten_a_running_task_only_and_cancelling_refunds_half()
    {
        var task = await Craft();
        var speedUp = Consume("ITEM_SPEEDUP_300", ItemTargetType_GUARDIAN_GEAR_CRAFTING_PROGRESS, $"{task.uniqueId}", amount: 3);
        // Each request uses three items of 300 seconds: 1800 - 900 leaves 900, and the second one
        // leaves 0.
        foreach (int rest in new[] { 900, 0 })
        {
            await Player.Ask("items/consume", speedUp);
            Assert.Equal(START + rest, (await State()).guardianGearCraftingProgress!.craftingProgressItem.Single().craftingFinishedAt);
        }
        // The task is finished but not yet claimed, and a finished task can no longer be sped up.
        await Refused(UNKNOWN_ID, "items/consume", speedUp);

        var cancel = new Req.CancelCrafting { itemId = task.uniqueId };
        Assert.True((await Player.Ask<Resp.CraftingProgressItemList>("guardians/gear/cancel", cancel)).isEmpty);
        // Half of the 5 ore is 2.5, rounded down to 2, on top of the 5 not spent.
        Assert.Equal(5 + 2, Amount(await State(), ORE));
        await Refused(UNKNOWN_ID, "guardians/gear/cancel", cancel);
    }

    /// <summary>
    /// At palace level 8 the first tier is open and the second is not. The last plan fails only for
    /// its materials, as those given in InitializeAsync are for the trinket.
    /// </summary>
    [Theory]
    [InlineData("GEAR_NOTHING", 8, UNKNOWN_ID)]
    [InlineData(TRINKET, 7, FORGE_TOO_LOW)]             // the forge is locked
    [InlineData("GEAR_TRINKET_COMMON_T2", 8, FORGE_TOO_LOW)] // the forge is too low
    [InlineData("GEAR_TRINKET_EPIC_T1", 8, TOO_POOR)]   // there is a tome, but no materials
    public async Task A_plan_out_of_reach_is_refused(string plan, int palaceLevel, int code)
    {
        await SetLevel(BuildingType_PALACE, palaceLevel);
        await Refused(code, "guardians/gear/craft", new Req.ItemToCraft { itemId = plan });
    }

    [Fact]
    public async Task A_full_inventory_stops_claiming_and_crafting_but_not_unequipping()
    {
        // A worn piece takes no place in the inventory, so it can be put aside before the
        // inventory is filled.
        var worn = new Req.EquipGear { guardianId = await Guardian(), gearId = await Piece() };
        await Player.Ask<Resp.GuardianGear>("guardians/gear/bind_equip", worn);
        // The task must begin before the inventory is full, since crafting is refused afterwards.
        var task = await Craft();
        await Server.Developer.Run(_player, "clock/finish_all");
        await Server.Developer.Run(_player, "gear/add", ("plan", TRINKET), ("amount", CAP));

        await Refused(INVENTORY_FULL, "guardians/gear/claim", new Req.ClaimByLongId { id = task.uniqueId });
        // Cancelling frees the queue and returns 2 ore, which makes 7, so neither the queue nor
        // the ore can cause the next refusal.
        await Player.Ask("guardians/gear/cancel", new Req.CancelCrafting { itemId = task.uniqueId });
        await Refused(INVENTORY_FULL, "guardians/gear/craft", new Req.ItemToCraft { itemId = TRINKET });
        await Player.Ask<Resp.GuardianGear>("guardians/gear/unequip", worn);
        // Unequipping goes beyond the limit and makes 61, because a player must always be able to
        // take gear off.
        Assert.Equal(CAP + 1, (await Inventory()).Count);
    }

    [Fact]
    public async Task Binding_is_paid_once_and_a_new_piece_replaces_the_one_in_its_slot()
    {
        // Level 3 opens the weapon slot, so two slots can be filled.
        long guardian = await Guardian(level: 3), first = await Piece(), second = await Piece(), weapon = await Piece("GEAR_WEAPON_COMMON_T1");
        long power = (await State()).playerInfo!.power;
        // The second trinket pushes the first one out, and the first then returns and pushes out
        // the second. The weapon has its own slot and stays.
        foreach (long id in new[] { first, weapon, second, first })
            await Player.Ask<Resp.GuardianGear>("guardians/gear/bind_equip", new Req.EquipGear { guardianId = guardian, gearId = id });

        var state = await State();
        Assert.Equal([first, weapon], state.equippedGuardianGear!.gear.Select(piece => piece.uniqueId));
        // The replaced piece is back in the inventory but remains bound to the guardian.
        Assert.Equal([(second, guardian)], (await Inventory()).Select(piece => (piece.uniqueId, piece.guardianId)));
        // Four requests bind three different pieces at 2 hides each, so 4 of 10 are left. Putting
        // on the first one again is free.
        Assert.Equal(10 - 3 * 2, state.resource.Single(r => r.resourceName == HIDE).amount);
        // Only the two worn pieces count, with 50 power each.
        Assert.Equal(power + 2 * 50, state.playerInfo!.power);
    }

    [Fact]
    public async Task Gear_raises_production_only_while_its_wearer_guards_the_city()
    {
        long guardian = await Guardian(), piece = await Piece();
        await Player.Ask("guardians/update_city_guardian", new Req.GuardianId { id = guardian });
        var request = new Req.EquipGear { guardianId = guardian, gearId = piece };
        double plain = await FoodPerHour();
        float bonus = (await Player.Ask<Resp.GuardianGear>("guardians/gear/bind_equip", request)).modifiers.Single().values!.factor;
        // The bonus applies to a base of 600 an hour, so a factor of 0.015 adds 9.
        Assert.Equal(plain + 600 * bonus, await FoodPerHour(), tolerance: 1);       // production is rounded to whole units

        await Player.Ask("guardians/gear/unequip", request);
        Assert.Equal(plain, await FoodPerHour());

        // The piece is bound already, so a plain equip is enough this time.
        await Player.Ask<Resp.GuardianGear>("guardians/gear/equip", request);
        await Server.Developer.Run(_player, "guardians/lose", ("guardianId", CROCODILE));
        // Once its guardian is lost, the city has no modifiers from a guardian, nor from the gear
        // it wears.
        Assert.DoesNotContain((await State()).modifiers, modifier => modifier.source == Shr.ModifierSource.ModifierSource_CITY_GUARDIAN);
    }

    [Theory]
    [InlineData("bind_equip", "GEAR_WEAPON_COMMON_T1", 2, GUARDIAN_TOO_LOW)] // the slot opens at level 3
    [InlineData("bind_equip", "GEAR_TRINKET_COMMON_T2", 5, GUARDIAN_TOO_LOW)] // the piece needs level 6
    [InlineData("bind_equip", "GEAR_TRINKET_LEGENDARY_T2", 6, TOO_POOR)] // binding costs 12 materials, and there are only 10
    [InlineData("equip", TRINKET, 1, WRONG_STATE)]                      // the piece is not bound
    [InlineData("unequip", TRINKET, 1, WRONG_STATE)]
    public async Task A_piece_that_cannot_be_worn_is_refused(string method, string plan, int level, int code) =>
        await Refused(code, $"guardians/gear/{method}", new Req.EquipGear { guardianId = await Guardian(level), gearId = await Piece(plan) });

    [Fact]
    public async Task A_piece_bound_to_one_guardian_is_refused_for_another()
    {
        // The other guardian must be of a different kind, as a player's guardians are looked up by
        // kind.
        long piece = await Piece(), owner = await Guardian(), other = await Guardian(kind: Rules.Tables.GuardianTable.All.First(g => g.Id != CROCODILE).Id);
        await Player.Ask<Resp.GuardianGear>("guardians/gear/bind_equip", new Req.EquipGear { guardianId = owner, gearId = piece });
        await Refused(BOUND_TO_ANOTHER, "guardians/gear/bind_equip", new Req.EquipGear { guardianId = other, gearId = piece });
        await Refused(WRONG_STATE, "guardians/gear/unequip", new Req.EquipGear { guardianId = other, gearId = piece });
    }

    [Fact]
    public async Task Another_players_task_gear_and_guardian_are_unknown()
    {
        long task = (await Craft()).uniqueId, guardian = await Guardian(), piece = await Piece();
        // The task is finished, so a claim by its owner would succeed and the thief's can only
        // fail for being a stranger's.
        await Server.Developer.Run(_player, "clock/finish_all");
        using var thief = new PlainPlayer(Server.Url, "device-2");
        await thief.Enter();
        long thiefId = (await thief.Ask<Resp.DynamicStartupData>("load/current")).playerInfo!.id;
        // The thief has a guardian and a piece too, so in each attempt to equip only one of the
        // two ids is foreign.
        long ownGuardian = await Guardian(player: thiefId), ownPiece = await Piece(player: thiefId);
        (string Method, WireMessage Request)[] attempts =
        [
            ("claim", new Req.ClaimByLongId { id = task }),
            ("cancel", new Req.CancelCrafting { itemId = task }),
            ("bind_equip", new Req.EquipGear { guardianId = ownGuardian, gearId = piece }),
            ("bind_equip", new Req.EquipGear { guardianId = guardian, gearId = ownPiece }),
            ("salvage_by_ids", new Req.ItemIds { Ids = [ownPiece, piece] }),
        ];
        foreach (var (method, request) in attempts) Assert.Equal(UNKNOWN_ID, (await thief.Ask<Resp.GameError>($"guardians/gear/{method}", request)).errorCode);
        // The last attempt mixed an own piece with a foreign one. The own one is still there, so a
        // refused request salvages nothing at all.
        Assert.Single((await thief.Ask<Resp.GuardianGearList>("guardians/gear/list_unequipped")).gear);
        Assert.Single(await Inventory());
    }

    [Fact]
    public async Task Salvaging_pays_each_piece_once()
    {
        long first = await Piece(), second = await Piece();
        // The first id is listed twice but pays once: two pieces give 1 ore each.
        await Player.Ask("guardians/gear/salvage_by_ids", new Req.ItemIds { Ids = [first, second, first] });
        Assert.Equal(10 + 2, Amount(await State(), ORE));
        Assert.True((await Player.Ask<Resp.GuardianGearList>("guardians/gear/list_unequipped")).isEmpty);
        await Refused(UNKNOWN_ID, "guardians/gear/salvage_by_ids", new Req.ItemIds { Ids = [first] });
    }

    /// <summary>The request contains a cost of 0, which the server must ignore.</summary>
    async Task<Resp.CraftingProgressItem> Craft() =>
        (await Player.Ask<Resp.CraftingProgressItemList>("guardians/gear/craft", new Req.ItemToCraft { itemId = TRINKET })).craftingProgressItem.Single();

    async Task<List<Resp.GuardianGear>> Inventory() => (await Player.Ask<Resp.GuardianGearList>("guardians/gear/list_unequipped")).gear;

    async Task<double> FoodPerHour() => (await State()).resource.Single(r => r.resourceName == "ResourceName_FOOD").autoAddPerSecond * 3600;

    async Task<long> Piece(string plan = TRINKET, long? player = null)
    {
        await Server.Developer.Run(player ?? _player, "gear/add", ("plan", plan), ("amount", 1));
        // The newest piece has the highest id, so this finds the one just added, whoever owns it.
        return await Server.Run(world => world.Table<GearRow>().All.Max(piece => piece.Id));
    }

    async Task<long> Guardian(int level = 1, string kind = CROCODILE, long? player = null)
    {
        await Server.Developer.Run(player ?? _player, "guardians/give", ("guardianId", kind), ("level", level), ("evolution", 0));
        // The command names a guardian by its kind, but the gear requests need the id of the row,
        // which is looked up here.
        return await Server.Run(world => world.Table<GuardianRow>().Get(player ?? _player, kind)!.Id);
    }
}
