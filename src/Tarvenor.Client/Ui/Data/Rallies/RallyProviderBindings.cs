using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Rallies;

/// Binds the data providers for rallies.
public sealed class RallyProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        // STAND-IN(rallies): providers bound with `None` give empty answers.
        binder.None<IRallyInfoDataProvider>();
        binder.None<IRallyDetailDataProvider>();
        binder.None<IPvPRallyDetailDataProvider>();
        binder.None<IDungeonRallyDetailDataProvider>();
    }
}
