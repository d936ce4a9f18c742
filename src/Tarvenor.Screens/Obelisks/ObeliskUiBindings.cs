using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Obelisks;

/// Interface bindings for the obelisk.
public sealed class ObeliskUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<ObeliskUtils>();
}
