/*
 * Registers one implementation for each reward interface through Binder.Single; a new provider
 * here needs a line of its own in MapServices.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Rewards;

/// <summary>Binds the data providers for rewards.</summary>
public sealed class RewardProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IVipDataProvider, VipDataProvider>();
        binder.Single<IDailyLoginDataProvider, DailyLoginDataProvider>();
        binder.Single<IDailyRewardsDataProvider, DailyRewardsDataProvider>();
    }
}
