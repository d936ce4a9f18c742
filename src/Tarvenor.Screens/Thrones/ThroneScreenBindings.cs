using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Binds what the throne's card needs.</summary>
public sealed class ThroneScreenBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<ThroneWarsLocationViewModelProvider>();
}
