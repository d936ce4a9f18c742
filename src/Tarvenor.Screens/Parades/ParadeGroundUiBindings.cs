using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The parade ground and its popups share one set of statistics.</summary>
public sealed class ParadeGroundUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<UiParadeGroundViewModel>();
}
