using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Binds the view models of the map cards; each view gets its own.</summary>
public sealed class MapCardBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Each<FarmingGroundDialogViewModel>();
        binder.Each<MonsterInfoDialogVm>();
    }
}
