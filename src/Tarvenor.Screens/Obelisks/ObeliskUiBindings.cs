using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>Interface bindings for the obelisk.</summary>
public sealed class ObeliskUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<ObeliskUtils>();
}
