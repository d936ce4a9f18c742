/*
 * Gives the player two of every item and uses one of each, expecting no refusal. The city and an
 * alliance are set up first, and TargetFor then creates for each effect the situation in which the
 * item makes sense, such as a running training or a lost guardian. The items are used one after
 * another on the same world, so what one leaves behind is there for the next.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Tests.Services.Marches;
using static Tarvenor.Proto.Request.ItemTargetType;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Tests that every item has an effect if it is used on a suitable target.</summary>
public sealed class EveryItemTests : MarchTest
{
    const int HOUR = 3600;

    /// <summary>Refused intentionally, because plans are unlocked by the forge's level.</summary>
    const string NOT_USED = "ITEM_SPECIAL_CRAFTING_PLAN";

    [Fact]
    public async Task Every_item_can_be_used()
    {
        var items = (await Player.Ask<Resp.StaticStartupDataWithHash>("load/static")).data!.itemData.ToDictionary(item => item.itemId);
        // City and alliance come before the items, since some items need a building or allies to
        // have an effect.
        await Server.Developer.Run(Me, "city/max_city");
        await Server.Developer.Run(Me, "alliance/fill", ("members", 2));
        await Server.Developer.Run(Me, "items/add/all", new Req.ItemBuy { amount = 2 });
        // The list is read once, before the first use, so changes to the inventory do not disturb
        // the loop.
        foreach (var stack in (await State()).inventoryItem)
        {
            var item = items[stack.itemId];
            if (item.itemCategory == Shr.ItemCategory.ItemCategory_KEY || item.itemId == NOT_USED) continue;
            var target = await TargetFor(item.effectMetadata!.effectType);
            // The cast gives null for any answer that is not an error, which counts as success.
            var error = await Player.Ask("items/use", new Req.ItemUse { id = stack.id, target = target }) as Resp.GameError;
            Assert.True(error == null, $"{item.itemId} was refused with {error?.errorGroup}/{error?.errorCode}.");
        }
    }

    /// <summary>Creates a target for items with this effect.</summary>
    async Task<Req.ItemTarget?> TargetFor(Shr.EffectType effect)
    {
        switch (effect)
        {
            case EffectType_SPEED_UP:
                // A thousand soldiers keep the training running long enough to be sped up.
                await Player.Ask("troops/produce", new Req.Troop { troopId = SPEARS, amount = 1000 });
                return new() { targetType = ItemTargetType_TROOP_TRAIN, id = "TROOP_T1_DAMAGER" };
            case EffectType_RELATIVE_SPEED_UP:
                await Give(SPEARS, 30);
                // The speed-up needs a march under way, so a hunt is sent and its id becomes the
                // target.
                return new() { targetType = ItemTargetType_MARCH_SPEED, id = $"{(await Send(Hunt(await PlaceBeast()))).march!.id}" };
            case EffectType_XP:
                await GiveGuardian();
                return new() { targetType = ItemTargetType_GUARDIAN_XP, id = CROCODILE };
            case EffectType_GUARDIAN_INSTANT_RESURRECT:
                await GiveGuardian();
                // The guardian must be lost before it can be resurrected.
                await Server.Developer.Run(Me, "guardians/lose_and_sacrifice", ("guardianId", CROCODILE));
                return new() { targetType = ItemTargetType_GUARDIAN_INSTANT_RESURRECT, id = CROCODILE };
            case EffectType_CHANGE_NICKNAME:
                return new() { targetType = ItemTargetType_NICKNAME_CHANGE, id = "Nefer" };
            case EffectType_CHANGE_AVATAR:
                return new() { targetType = ItemTargetType_AVATAR_CHANGE, id = "3" };
            case EffectType_ADD_BUILDING_QUEUE:
                return new() { targetType = ItemTargetType_TASK_QUEUE, id = "0" };
            case EffectType_UNLIMITED_TELEPORT or EffectType_ALLIANCE_TELEPORT:
                Clock.Advance(HOUR);        // marches return
                var near = await Server.Run(_ => Server.Get<MapBook>().RandomFreeTile(Home.Around(15))!.Value);
                return new() { targetType = ItemTargetType_MAP_COORDINATES, coordinates = near.ToMessage() };
            default:
                // The remaining effects act on the player and need no target.
                return null;
        }
    }

    Task GiveGuardian() => Server.Developer.Run(Me, "guardians/give", ("guardianId", CROCODILE), ("level", 1), ("evolution", 0));
}
