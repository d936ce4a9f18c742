using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Rallies;

/// Binds the data providers for rallies.
public sealed class RallyProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.None<IRallyInfoDataProvider>();
        binder.None<IRallyDetailDataProvider>();
        binder.None<IPvPRallyDetailDataProvider>();
        binder.None<IDungeonRallyDetailDataProvider>();
    }
}
