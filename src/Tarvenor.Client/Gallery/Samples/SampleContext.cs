/*
 * Fills the models of the main context with fixed data when it launches, so that screens have a
 * player, a city and stocks to show. Launch hands each model its data through the same kind of
 * initializing call, from the clock and the definitions to the player's state, and SampleCity adds
 * the city last. The small factory methods below build the protocol messages for it. All times are
 * offsets from one constant, so each launch begins with the same remaining durations.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Cities;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.Items;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Players;
using Tarvenor.Model.Tasks;
using static Tarvenor.Proto.Shared.ModifierSource;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Gallery.Samples;

/// All features of the game, without a server: the state is that of a made-up player.
sealed class SampleContext(View rootView) : MainContext(rootView)
{
    /// <summary>
    /// In seconds, like the offsets added to it: 86,400 is one day. Data that should still be
    /// running at launch needs an end above this value.
    /// </summary>
    const long NOW = 1_767_600_000;

    protected override void Launch()
    {
        Binder.Get<ServerTimeModel>().Init(NOW);
        Binder.Get<StartupDataModel>().Initialize(SampleWorld.Definitions(), "");
        Binder.Get<CityResourcesModel>().Initialize([.. Stocks()]);
        Binder.Get<PlayerModel>().Initialize(new() { id = 7, name = "Neferu", avatar = 3, power = 182_400, palaceLevel = 14, vipLevel = 3, vipActiveUntil = NOW + 86_400 }, vipLevelUp: false);
        // The first queue carries 0 as its end, the second ends a day after NOW.
        Binder.Get<TasksModel>().Initialize([Queue(1, activeUntil: 0), Queue(2, NOW + 86_400)]);
        Binder.Get<ItemsModel>().Initialize([Item(1, "ITEM_SPEEDUP_3600", 4), Item(2, "ITEM_GOLD_10000", 2), Item(3, "ITEM_CHEST_CRAFTING", 1), Item(4, "ITEM_BOOST_CONSTRUCTION_SPEED_8", 2)]);
        // Only FARM_9 can be claimed, the others take the default state OPEN. PALACE_15 is one
        // level above the player's palaceLevel of 14.
        Binder.Get<MissionsModel>().Initialize([Mission("PALACE_15"), Mission("FARM_9", Resp.MissionState.CLAIMABLE), Mission("TREASURY_14"), Mission("BARRACKS_11")]);
        // The next visit is 8,049 seconds ahead, which is 2 hours, 14 minutes and 9 seconds.
        Binder.Get<VisitorModel>().Initialize(new() { id = 1, chestType = "CONTINUOUS_REWARD_CHEST_2", nextAvailableAt = NOW + 8_049 });
        Binder.Get<ModifierDataModel>().Initialize([.. Boosts()]);
        // Equal to the clock's start, so the time of the reward has come at launch.
        Binder.Get<DailyLoginModel>().UpdateNextRewardClaimableAt(NOW);
        SampleCity.Build(Binder);
    }

    static Resp.InventoryItem Item(long id, string type, int amount) => new() { id = id, itemId = type, amount = amount };
    /// <summary>
    /// Takes the id without its prefix: "FARM_9" becomes "MISSION_BUILD_FARM_9".
    /// </summary>
    static Resp.Mission Mission(string building, Resp.MissionState state = Resp.MissionState.OPEN) => new() { id = $"MISSION_BUILD_{building}", state = state };
    static Resp.TaskQueue Queue(long id, long activeUntil) => new() { id = id, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, activeUntil = activeUntil };

    /// From an item, from the city's guardian, and a power for good.
    static IEnumerable<Shr.Modifier> Boosts()
    {
        // The only one with an end, 8 hours after NOW; the other two leave expiresAt unset.
        yield return new() { id = 1, appliesTo = ModifierTarget_FOOD_PRODUCTION, source = ModifierSource_ITEM_BOOST, value = new() { factor = 0.25f }, expiresAt = NOW + 28_800, itemId = "ITEM_BOOST_FOOD_PRODUCTION_8", boostCategory = Shr.BoostCategory.BoostCategory_ECONOMY };
        yield return new() { id = 2, appliesTo = ModifierTarget_CONSTRUCTION_COST, source = ModifierSource_CITY_GUARDIAN, value = new() { factor = -0.1f } };
        yield return new() { id = 3, appliesTo = ModifierTarget_STOREHOUSE_SAVE_AMOUNT, source = ModifierSource_DIVINE_POWER, value = new() { summand = 5_000 } };
    }

    /// <summary>
    /// Gold starts at its maximum, while brick lacks 17,550 and at 3 per second would take 5,850
    /// seconds to fill. The ankhs hold 340 with a maximum of 0, so the amount may exceed that
    /// field.
    /// </summary>
    static IEnumerable<Resp.Resource> Stocks()
    {
        yield return Stock(Shr.ResourceName.ResourceName_GOLD, 27_000, 27_000, 4);
        yield return Stock(Shr.ResourceName.ResourceName_BRICK, 9_450, 27_000, 3);
        yield return Stock(Shr.ResourceName.ResourceName_FOOD, 8_120, 27_000, 2);
        yield return Stock(Shr.ResourceName.ResourceName_STAMINA, 86, 120, 0);
        yield return Stock(Shr.ResourceName.ResourceName_ANKHS, 340, 0, 0);
    }

    /// <summary>
    /// The name is sent as the text of the enum member, such as "ResourceName_GOLD". The amount is
    /// dated NOW, so no production has accrued at launch.
    /// </summary>
    static Resp.Resource Stock(Shr.ResourceName name, double amount, double most, float perSecond) =>
        new() { resourceName = name.ToString(), amount = amount, maxAmount = most, autoAddPerSecond = perSecond, lastModificationTimestamp = NOW };
}
