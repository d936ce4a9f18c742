using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Parades;

/// The parade ground and its popups share one set of statistics.
public sealed class ParadeGroundUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<UiParadeGroundViewModel>();
}
