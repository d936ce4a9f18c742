/*
 * Binds each interface for player data to its provider as a single one; the profile provider has
 * IPlayerDataProvider injected, so it depends on that binding too.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Players;

/// <summary>Binds the data providers for players.</summary>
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
