namespace Tarvenor.Model.DailyRewards;

/// Tasks and rewards of each day.
public sealed class DailyRewardsBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<DailyRewardsModel>();
    public void MapServices(Binder binder) => binder.Single<IDailyRewardsService, DailyRewardsService>();
}
