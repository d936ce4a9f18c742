/*
 * Runs item requests against a test server and checks the answer, the pushes and the state that
 * follow. The set-up lets the player enter the world; a test then buys, uses or consumes items and
 * reads the result back through a fresh State() call. Time passes through Clock, so that boosts,
 * builders and sales can end within a test, and Change edits table rows where play would take too
 * long to get there. Using an item takes the id of an inventory stack, so Stack looks it up by
 * item name before Use builds the request.
 */
using static Tarvenor.Proto.Request.ItemTargetType;

namespace Tarvenor.Server.Tests.Services;

public sealed class ItemTests : ServerTest
{
    /// <summary>
    /// The slot that the tests upgrade. Requests on buildings take it as a number, and item targets
    /// take the same number as text.
    /// </summary>
    const int FARM = 25;

    public override async ValueTask InitializeAsync()
    {
        // The base set-up goes first, because entering needs the player and the server it
        // prepares.
        await base.InitializeAsync();
        await Player.Enter();
    }

    [Fact]
    public async Task Speed_up_ends_the_work_and_the_last_one_leaves_the_inventory()
    {
        await Player.Ask("buildings/upgrade", new Req.Building { slotId = FARM });
        // Takes the pushes of the upgrade off the line, so that the next HearPush shows what the
        // item has caused.
        await Player.HearPush();
        var stack = await Stack("ITEM_SPEEDUP_60");
        var left = await Player.Ask<Resp.InventoryItem>("items/use", Use(stack.id, 1, $"{FARM}", ItemTargetType_BUILDING_LEVEL_CHANGE));
        Assert.Equal(4, left.amount);
        // The clock has not moved, so level 2 without a level change can come from the item alone.
        Assert.Contains(await Player.HearPush(), p => p.Message is Resp.Building { level: 2, levelChange: null });

        // There is no task any more, so no item is consumed.
        Assert.Equal(UNKNOWN_ID, (await Player.Ask<Resp.GameError>("items/use", Use(stack.id, 4, $"{FARM}", ItemTargetType_BUILDING_LEVEL_CHANGE))).errorCode);
        Assert.Equal(4, (await Stack("ITEM_SPEEDUP_60")).amount);

        // Using up a stack answers null instead of the remaining stack, and the push deletes the
        // stack on the client.
        Assert.Null(await Player.Ask("items/use", Use((await Stack("ITEM_GOLD_1000")).id)));
        Assert.Contains(await Player.HearPush(), p => p is { IsDelete: true, Message: Resp.InventoryItem });
        // The player starts with 5000 gold, and the item adds 1000.
        Assert.Equal(6000, Amount(await State(), "GOLD"));
    }

    [Fact]
    public async Task Free_speed_up_works_only_at_the_end()
    {
        await Change(world =>
        {
            // Starts at level 7, so that the upgrade leads to level 8, which the last check
            // expects.
            foreach (var b in world.Table<Server.Services.Buildings.BuildingRow>().All) b.Level = 7;
        });
        await Player.Ask("buildings/upgrade", new Req.Building { slotId = FARM });
        var free = new Req.ItemConsume
        {
            buyRequest = new() { itemId = "ITEM_SPEEDUP_FREE" },
            target = new() { id = $"{FARM}", targetType = ItemTargetType_BUILDING_LEVEL_CHANGE },
        };
        // The clock still stands at START, so this is the full building time in seconds.
        var rest = (await State()).building.Single(b => b.slotId == FARM).levelChange!.doneAt - (long)START;
        // The refusal is checked where more than 302 seconds are left. The item is accepted at
        // 300: with a rest of 1000 the clock moves by 700, and with a rest of 200 Math.Max keeps
        // it where it is.
        if (rest > 302) Assert.Equal(TOO_EARLY, (await Player.Ask<Resp.GameError>("items/consume", free)).errorCode);
        Clock.Advance(Math.Max(0, rest - 300));
        Assert.Null(await Player.Ask("items/consume", free));
        Assert.Equal(8, (await State()).building.Single(b => b.slotId == FARM).level);
    }

    [Fact]
    public async Task Vip_points_are_not_spent_when_no_level_is_left()
    {
        await Change(world =>
        {
            // With this many points the player has no VIP level left to reach, so the request for
            // more ends in LIMIT_REACHED.
            foreach (var player in world.Table<Server.Services.Accounts.PlayerRow>().All) player.VipPoints = 1_000_000;
        });
        var points = new Req.ItemConsume { buyRequest = new() { itemId = "ITEM_VIP_POINTS_500", amount = 1 } };
        Assert.Equal(LIMIT_REACHED, (await Player.Ask<Resp.GameError>("items/consume", points)).errorCode);
    }

    [Fact]
    public async Task Consuming_uses_what_is_there_and_buys_the_rest()
    {
        // The player has five items, and two more cost two ankhs each.
        await Player.Ask("buildings/upgrade", new Req.Building { slotId = FARM });
        Assert.Null(await Player.Ask("items/consume", new Req.ItemConsume
        {
            buyRequest = new() { itemId = "ITEM_SPEEDUP_60", discount = true },
            target = new() { id = $"{FARM}", targetType = ItemTargetType_BUILDING_LEVEL_CHANGE },
            amount = 7,
        }));
        var state = await State();
        // Seven wanted less five owned leaves two to buy, which costs 4 of the 500 ankhs.
        Assert.Equal(496, Amount(state, "ANKHS"));
        Assert.DoesNotContain(state.inventoryItem, i => i.itemId == "ITEM_SPEEDUP_60");
    }

    /// <summary>
    /// A second boost ends the first one, even if the first has time left and raises another
    /// resource.
    /// </summary>
    [Fact]
    public async Task Boosts_work_for_their_time_and_replace_each_other()
    {
        double usual = Rate(await State());
        await Boost("ITEM_BOOST_FOOD_PRODUCTION_8");
        Assert.Equal(usual * 1.25, Rate(await State()), 6);
        // One hour is less than the eight that a boost lasts, so the food boost is still running
        // when the gold boost replaces it.
        Clock.Advance(3600);
        await Boost("ITEM_BOOST_GOLD_PRODUCTION_8");
        var state = await State();
        // The food rate is back to usual, which shows that the effect of the first boost went with
        // its modifier.
        Assert.Equal(usual, Rate(state), 6);
        Assert.Single(state.modifiers, m => m.source == Shr.ModifierSource.ModifierSource_ITEM_BOOST);
        Clock.Advance(8 * 3600);
        Assert.DoesNotContain((await State()).modifiers, m => m.source == Shr.ModifierSource.ModifierSource_ITEM_BOOST);
    }

    [Fact]
    public async Task Boosts_that_are_used_at_once_last_as_long_as_all_together()
    {
        await Player.Ask("items/consume", new Req.ItemConsume { buyRequest = new() { itemId = "ITEM_BOOST_FOOD_PRODUCTION_8" }, amount = 3 });
        // Three boosts of 8 hours become one modifier of 24 hours. Single would throw if they were
        // kept side by side.
        Assert.Equal(START + 24 * 3600, (await State()).modifiers.Single(m => m.source == Shr.ModifierSource.ModifierSource_ITEM_BOOST).expiresAt);
    }

    [Fact]
    public async Task Second_builder_works_beside_the_first_and_leaves_later_than_promised()
    {
        await Player.Ask("items/buy", new Req.ItemBuy { itemId = "ITEM_BUILDER_24" });
        await Player.HearPush();
        Assert.Null(await Player.Ask("items/use", Use((await Stack("ITEM_BUILDER_24")).id, 1, "0", ItemTargetType_TASK_QUEUE)));
        var queue = (await Player.HearPush()).Select(p => p.Message).OfType<Resp.TaskQueue>().Single();
        // The queue stays 10 seconds longer than the 24 hours of the item.
        Assert.Equal(START + 86_400 + 10, queue.activeUntil);
        // The first upgrade takes the player's own queue 1. While that is busy, the second one
        // goes to the new queue.
        Assert.Equal(1, (await Player.Ask<Resp.Building>("buildings/upgrade", new Req.Building { slotId = FARM })).taskQueueId);
        Assert.Equal(queue.id, (await Player.Ask<Resp.Building>("buildings/upgrade", new Req.Building { slotId = 28 })).taskQueueId);
        // One second past activeUntil, so the state is back to one queue.
        Clock.Advance(86_400 + 11);
        Assert.Single((await State()).taskQueues);
    }

    [Fact]
    public async Task Chests_hold_what_they_tell()
    {
        var rewards = await Player.Ask<Resp.ChestRewards>("items/use", Use((await Stack("ITEM_CHEST_WELCOME")).id));
        Assert.Equal(("ITEM_CHEST_WELCOME", 1), (rewards.chestType, rewards.openedChests));
        Assert.Equal(3, (await Stack("ITEM_SPEEDUP_900")).amount);
        // The chest adds 1000 gold to the 5000 at the start.
        Assert.Equal(6000, Amount(await State(), "GOLD"));
    }

    [Fact]
    public async Task Sales_charge_the_price_on_the_label_until_they_are_sold_out()
    {
        var sale = await Player.Ask<Resp.ItemDiscountList>("items/discounts");
        Assert.Equal(6, sale.discounts.Count);
        // Takes an offer with a stock of 3, because the loop below buys exactly that many. The
        // cheapest one is well within the ankhs set there.
        var offer = sale.discounts.Where(d => d.available == 3).MinBy(d => d.cost)!;
        double left = Amount(await State(), "ANKHS");
        for (int stock = 3; stock > 0; stock--)
        {
            // Refills the ankhs of player 2 before every purchase, so that the expected rest is
            // the same in each round and the final refusal is about the stock.
            await Change(w => w.Table<Server.Services.Resources.ResourceRow>().Edit(2, "ResourceName_ANKHS")!.Amount = 10_000);
            await Player.Ask<Resp.InventoryItem>("items/buy", new Req.ItemBuy { itemId = offer.itemId, discount = true });
            Assert.Equal(10_000 - offer.cost, Amount(await State(), "ANKHS"));
        }
        Assert.Equal(LIMIT_REACHED, (await Player.Ask<Resp.GameError>("items/buy", new Req.ItemBuy { itemId = offer.itemId, discount = true })).errorCode);
        // Six hours later another sale is running, which its different end shows.
        Clock.Advance(6 * 3600);
        Assert.NotEqual(sale.endsAt, (await Player.Ask<Resp.ItemDiscountList>("items/discounts")).endsAt);
    }

    [Fact]
    public async Task The_bazaar_has_VIP_points_only_for_players_who_can_use_them()
    {
        Assert.True(await AreOffered());
        await Change(world => world.Table<Server.Services.Accounts.PlayerRow>().Edit(2)!.VipPoints = 10_000_000);
        Assert.False(await AreOffered());

        // Goes through up to 20 sales, six hours apart, and stops at the first VIP offer. Since
        // the offers change from sale to sale, a single one without VIP points would prove
        // nothing; false means that none of the 20 had any.
        async Task<bool> AreOffered()
        {
            for (int sale = 0; sale < 20; sale++)
            {
                Clock.Advance(6 * 3600);
                var offers = (await Player.Ask<Resp.ItemDiscountList>("items/discounts")).discounts;
                if (offers.Exists(offer => offer.itemId.StartsWith("ITEM_VIP_POINTS_", StringComparison.Ordinal))) return true;
            }
            return false;
        }
    }

    /// <summary>
    /// The numbers are the expected error group and code; 0 and 0 stand for a name that is
    /// accepted.
    /// </summary>
    [Theory]
    [InlineData("ab", 8, NAME_TOO_SHORT)]
    [InlineData("Player1", 8, NAME_UNCHANGED)]
    [InlineData("two words", 8, NAME_HAS_FORBIDDEN_LETTER)]
    [InlineData("<b>Nefer</b>", 0, 0)]
    public async Task Names_obey_rules_and_lose_their_markup(string name, int group, int code)
    {
        // An accepted name brings no GameError, so the cast gives null and both numbers fall back
        // to 0.
        var error = await Player.Ask("account/change_name", new Req.NicknameChange { nickname = name }) as Resp.GameError;
        Assert.Equal((group, code), (error?.errorGroup ?? 0, error?.errorCode ?? 0));
        // Angle brackets are replaced by similar letters that form no markup, and a refused name
        // leaves the old one in place.
        Assert.Equal(code == 0 ? "‹b›Nefer‹/b›" : "Player1", (await State()).playerInfo!.name);
    }

    /// <summary>
    /// Buys the item first, because items/use needs the id of a stack that the player owns.
    /// </summary>
    async Task Boost(string item)
    {
        await Player.Ask<Resp.InventoryItem>("items/buy", new Req.ItemBuy { itemId = item });
        await Player.Ask("items/use", Use((await Stack(item)).id));
    }

    /// <summary>
    /// Asks for the state anew on each call, so the amount is current. Single throws if the player
    /// has no such stack.
    /// </summary>
    async Task<Resp.InventoryItem> Stack(string item) => (await State()).inventoryItem.Single(i => i.itemId == item);

    /// <summary>
    /// Items without a target, such as gold or chests, leave out the last two arguments, and the
    /// request then carries a null target.
    /// </summary>
    static Req.ItemUse Use(long id, int amount = 1, string target = "", Req.ItemTargetType type = 0) =>
        new() { id = id, amount = amount, target = target.Length == 0 ? null : new() { id = target, targetType = type } };

    static double Rate(Resp.DynamicStartupData state) => state.resource.Single(r => r.resourceName == "ResourceName_FOOD").autoAddPerSecond;
}
