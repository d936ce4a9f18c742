using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Hospitals;

/// The hospital panel and its rows share one choice of troops.
public sealed class HospitalUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<UiHospitalViewModel>();
}
