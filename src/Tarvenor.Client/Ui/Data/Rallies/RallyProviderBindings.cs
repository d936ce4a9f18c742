/*
 * Ties each rally provider interface to the class that answers it, so that users depend on the
 * interface alone; a further rally provider needs its own line here.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Binds the data providers for rallies.</summary>
public sealed class RallyProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IRallyInfoDataProvider, RallyInfoDataProvider>();
        binder.Single<IRallyDetailDataProvider, RallyDetailDataProvider>();
        binder.Single<IPvPRallyDetailDataProvider, PvPRallyDetailDataProvider>();
        binder.Single<IDungeonRallyDetailDataProvider, DungeonRallyDetailDataProvider>();
    }
}
