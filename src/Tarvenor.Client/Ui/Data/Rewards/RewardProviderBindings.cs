using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Rewards;

/// Binds the data providers for rewards.
public sealed class RewardProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IVipDataProvider, VipDataProvider>();
        binder.Single<IDailyLoginDataProvider, DailyLoginDataProvider>();
        binder.Single<IDailyRewardsDataProvider, DailyRewardsDataProvider>();
    }
}
