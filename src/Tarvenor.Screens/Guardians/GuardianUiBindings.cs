using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Guardians;

/// Bindings that the guardian screens share.
public sealed class GuardianUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<UiModifierListViewModel>();
        binder.Single<GuardianMaterialSource>();
        binder.Single<MapJump>();
    }
}
