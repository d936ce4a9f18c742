using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Thrones;

/// Binds what the throne's card needs.
public sealed class ThroneScreenBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<ThroneWarsLocationViewModelProvider>();
}
