/*
 * Registers two models as single instances, so that the screens that inject them share one object
 * of each.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Bindings that the guardian screens share.</summary>
public sealed class GuardianUiBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<UiModifierListViewModel>();
        binder.Single<GuardianMaterialSource>();
    }
}
