using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>The hospital panel and its rows share one choice of troops.</summary>
public sealed class HospitalUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<UiHospitalViewModel>();
}
