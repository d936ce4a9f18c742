using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.MapCards;

/// Binds the view models of the map cards; each view gets its own.
public sealed class MapCardBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Each<FarmingGroundDialogViewModel>();
        binder.Each<MonsterInfoDialogVm>();
    }
}
