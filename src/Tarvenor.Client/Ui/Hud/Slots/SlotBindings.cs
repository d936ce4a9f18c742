using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Slots;

/// <summary>Interface bindings for building slots.</summary>
public sealed class SlotBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<BuildingSlotModel>();
}
