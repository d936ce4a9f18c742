using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Players;

/// Binds the data providers for players.
public sealed class PlayerProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IPlayerDataProvider, PlayerDataProvider>();
        binder.Single<IStatsDataProvider, StatsDataProvider>();
        binder.Single<ILoginModelDataProvider, LoginModelDataProvider>();
        binder.Single<IPlayerProfileDataProvider, PlayerProfileDataProvider>();
    }
}
