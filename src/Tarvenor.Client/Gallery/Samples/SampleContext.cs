using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Items;
using Tarvenor.Model.Players;
using Tarvenor.Model.Tasks;

namespace Tarvenor.Gallery.Samples;

/// All features of the game, without a server: the state is that of a made-up player.
sealed class SampleContext(View rootView) : MainContext(rootView)
{
    const long NOW = 1_767_600_000;

    protected override void Launch()
    {
        Binder.Get<ServerTimeModel>().Init(NOW);
        Binder.Get<StartupDataModel>().Initialize(SampleWorld.Definitions(), "");
        Binder.Get<CityResourcesModel>().Initialize([.. Stocks()]);
        Binder.Get<PlayerModel>().Initialize(new() { id = 7, name = "Neferu", avatar = 3, power = 182_400, palaceLevel = 14, vipLevel = 3, vipActiveUntil = NOW + 86_400 }, vipLevelUp: false);
        Binder.Get<TasksModel>().Initialize([Queue(1, activeUntil: 0), Queue(2, NOW + 86_400)]);
        Binder.Get<ItemsModel>().Initialize([Item(1, "ITEM_SPEEDUP_3600", 4), Item(2, "ITEM_GOLD_10000", 2), Item(3, "ITEM_CHEST_CRAFTING", 1)]);
        SampleCity.Build(Binder);
    }

    static Resp.InventoryItem Item(long id, string type, int amount) => new() { id = id, itemId = type, amount = amount };
    static Resp.TaskQueue Queue(long id, long activeUntil) => new() { id = id, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, activeUntil = activeUntil };

    static IEnumerable<Resp.Resource> Stocks()
    {
        yield return Stock(Shr.ResourceName.ResourceName_GOLD, 23_900, 25_000, 4);
        yield return Stock(Shr.ResourceName.ResourceName_BRICK, 9_450, 25_000, 3);
        yield return Stock(Shr.ResourceName.ResourceName_FOOD, 8_120, 25_000, 2);
        yield return Stock(Shr.ResourceName.ResourceName_STAMINA, 86, 120, 0);
        yield return Stock(Shr.ResourceName.ResourceName_ANKHS, 340, 0, 0);
    }

    static Resp.Resource Stock(Shr.ResourceName name, double amount, double most, float perSecond) =>
        new() { resourceName = name.ToString(), amount = amount, maxAmount = most, autoAddPerSecond = perSecond, lastModificationTimestamp = NOW };
}
