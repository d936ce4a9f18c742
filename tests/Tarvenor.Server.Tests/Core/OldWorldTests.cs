/*
 * Opens a world saved in an older format and checks it through the same requests that a client
 * sends. The first test compares the loaded state with the saved values, the second lets running
 * work end or be cancelled, and the third looks for things added since. Moments are written
 * relative to SAVED_AT, so the expected numbers hold only while the clock stands there or is
 * advanced by a known amount.
 */
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Tests that a world from an earlier version is loaded completely.</summary>
public sealed class OldWorldTests() : SavedWorldTest("schema-1.sql", SAVED_AT)
{
    const long SAVED_AT = 1_800_000_600, DAY = 86_400;

    [Fact]
    public async Task The_player_has_all_that_was_saved()
    {
        await Restart();        // the first start has upgraded the file
        await Player.LogIn();
        var state = await State();

        var player = state.playerInfo!;
        Assert.Equal((2, "Nefer", 3, 500, SAVED_AT + DAY), (player.id, player.name, player.avatar, player.vipPoints, player.vipActiveUntil));
        Assert.Equal((1016, SAVED_AT + 8 * 3600), (state.city!.city!.id, state.city.city.shieldActiveUntil));
        Assert.Equal(17, state.building.Count);
        // Sorted by slot, so the order in which the server lists the buildings does not matter.
        // Level 0 is a farm still under construction.
        Assert.Equal(
            [(13, BuildingType_STOREHOUSE, 1), (25, BuildingType_FARM, 2), (26, BuildingType_FARM, 0), (28, BuildingType_BRICK_MAKER, 2),
                (34, BuildingType_BARRACKS, 1), (40, BuildingType_RESIDENCE, 2)],
            state.building.Where(b => b.slotId > 11).Select(b => (b.slotId, b.buildingType, b.level)).Order());
        // Each running job must keep its end and its queue. With a lost queue id, the queue would
        // seem free while work is still running.
        Assert.Equal(
            [(1, SAVED_AT + 31, 1L), (26, SAVED_AT + 4, 1032L)],
            state.building.Where(b => b.levelChange != null).Select(b => (b.slotId, b.levelChange!.doneAt, (long)b.taskQueueId)).Order());
        // The queue with 0 has no end. The other expires 10 seconds after the first day, which the
        // next test relies on.
        Assert.Equal([0, SAVED_AT + DAY + 10], state.taskQueues.Select(q => q.activeUntil).Order());

        string[] resources = ["ANKHS", "BRICK", "FOOD", "GOLD", "CRAFTING_MATERIAL_ORE_COMMON"];
        Assert.Equal([4148, 14392.289, 5395.789, 15116.622, 3], resources.Select(name => Amount(state, name)));
        // Only a lower bound: the player may own more items than these, but none of them may be
        // missing or have another amount.
        Assert.Superset(
            new HashSet<(string, int)>
            {
                ("ITEM_CHEST_WELCOME", 1), ("ITEM_CRAFTING_TOME_10", 1), ("ITEM_FOOD_1000", 1), ("ITEM_GOLD_1000", 1),
                ("ITEM_SPEEDUP_300", 6), ("ITEM_SPEEDUP_60", 5),
            },
            state.inventoryItem.Select(i => (i.itemId, i.amount)).ToHashSet());
        Assert.Equal(
            [(TroopId_TROOP_T1_DAMAGER, 130), (TroopId_FORTIFICATION_T1_DAMAGER, 50)],
            state.cityTroops.Where(t => t.amount > 0).Select(t => (t.troopId, t.amount)).Order());
        Assert.Equal([(ModifierTarget_FOOD_PRODUCTION, SAVED_AT + 8 * 3600), (ModifierTarget_MARCH_AMOUNT, SAVED_AT + DAY)], Boosts(state));

        // Progress must survive as well: one mission is still open, while the other is done and
        // its reward not yet collected.
        Assert.Contains(state.missions, m => m is { id: "MISSION_BUILD_FARM_3", state: Resp.MissionState.OPEN });
        Assert.Contains(state.missions, m => m is { id: "MISSION_BUILD_RESIDENCE_2", state: Resp.MissionState.CLAIMABLE });
        Assert.Contains(state.stats, s => s is { type: "HIGHEST_MONSTER_LEVEL_KILLED", value: 3 });
        Assert.Equal(("CONTINUOUS_REWARD_CHEST_2", SAVED_AT + 4 * 3600), (state.visitor!.chestType, state.visitor.nextAvailableAt));
        Assert.Equal(1, (await Player.Ask<Resp.DailyLogin>("dailylogin/status")).claimedDay);
    }

    [Fact]
    public async Task Running_work_ends_and_cancelled_work_is_refunded()
    {
        await Player.Ask("buildings/cancel", new Req.Building { slotId = 26 });
        // The clock has not moved since the save, so no production is mixed in and the difference
        // is exactly the refund of 50.
        Assert.Equal(14392.289 + 50, Amount(await State(), "BRICK"), 3);

        // One second after the last saved end, that of the second queue at DAY + 10. The boosts
        // end after 8 hours and one day, and the VIP time after one day, so nothing temporary may
        // remain.
        Clock.Advance(DAY + 11);
        var state = await State();
        Assert.Equal(2, state.building.Single(b => b.buildingType == BuildingType_PALACE).level);
        Assert.Single(state.taskQueues);
        Assert.Empty(Boosts(state));
        Assert.DoesNotContain(state.modifiers, m => m.source == Shr.ModifierSource.ModifierSource_VIP);
    }

    [Fact]
    public async Task The_player_gets_what_the_game_did_not_have_then()
    {
        // The saved world knows neither system mails nor offers. One unread mail must be there at
        // the first login, and one offer after three days.
        await Player.LogIn();
        Assert.Equal(1, (await Player.Ask<Resp.SystemMailCount>("systemmails/count")).countUnread);
        Clock.Advance(3 * DAY);
        Assert.Single((await State()).targetedOffers);
    }

    /// <summary>
    /// Picks the modifiers that come from items and sorts them by target, so that they can be
    /// compared with a fixed list.
    /// </summary>
    static IEnumerable<(Shr.ModifierTarget, long)> Boosts(Resp.DynamicStartupData state) =>
        state.modifiers.Where(m => m.source == Shr.ModifierSource.ModifierSource_ITEM_BOOST).Select(m => (m.appliesTo, m.expiresAt)).Order();
}
