using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Slots;

/// Interface bindings for building slots.
public sealed class SlotBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<BuildingSlotModel>();
}
