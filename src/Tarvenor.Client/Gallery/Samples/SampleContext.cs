using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.CityResources;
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
        Binder.Get<CityResourcesModel>().Initialize([.. Stocks()]);
        Binder.Get<PlayerModel>().Initialize(new() { id = 7, name = "Neferu", avatar = 3, power = 182_400, palaceLevel = 14, vipLevel = 3, vipActiveUntil = NOW + 86_400 }, vipLevelUp: false);
        Binder.Get<TasksModel>().Initialize([Queue(1, activeUntil: 0), Queue(2, NOW + 86_400)]);
        Binder.Get<BuildingsModel>().Initialize([.. Buildings()]);
    }

    static Resp.TaskQueue Queue(long id, long activeUntil) => new() { id = id, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, activeUntil = activeUntil };

    static IEnumerable<Resp.Building> Buildings()
    {
        yield return new() { buildingId = 1, slotId = 1, buildingType = Shr.BuildingType.BuildingType_PALACE, level = 14, cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE };
        yield return new()
        {
            buildingId = 2, slotId = 2, buildingType = Shr.BuildingType.BuildingType_TREASURY, level = 13, cityBuildingState = Shr.CityBuildingState.CityBuildingState_UPGRADING, taskQueueId = 1,
            levelChange = new() { value = 14, startedAt = NOW - 7_200, doneAt = NOW + 8_049 },
        };
    }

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
